namespace Game.Meta;

public partial class BookData
{
    /// <summary>An addition to the value of this key changed.</summary>
    public event Action<BookData, string>? propertyChangeEvent;

    /// <summary>In a run that is played with techs, the level counts for nothing. Not saved.</summary>
    public bool isTrial { get; set; }

    protected override UnitValueData Effect => upgradeData.Effect;

    public override double getFinalValue(string key) => isTrial ? AddedTo(key) : getValue(key);

    protected override void TellAddition(string tag)
    {
        propertyChangeEvent?.Invoke(this, tag);
        updateUIEvent?.Invoke(this);
    }
}
