namespace Game.Meta;

public partial class BookData
{
    /// <summary>Raised with the key of a value when others add more or less to it.</summary>
    public event Action<BookData, string>? propertyChangeEvent;

    /// <summary>Whether a tech lends the book for one run: its level then doesn't count. Not saved.</summary>
    public bool isTrial { get; set; }

    protected override UnitValueData Effect => upgradeData.Effect;

    public override double getFinalValue(string key) => isTrial ? AddedTo(key) : getValue(key);

    protected override void TellAddition(string tag)
    {
        propertyChangeEvent?.Invoke(this, tag);
        updateUIEvent?.Invoke(this);
    }
}
