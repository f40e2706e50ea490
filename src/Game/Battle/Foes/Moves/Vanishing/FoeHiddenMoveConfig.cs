namespace Game.Battle;

/// <summary>Settings of <see cref="FoeHiddenMove"/>.</summary>
public partial class FoeHiddenMoveConfig : FoeMoveConfig
{
    /// <summary>Seconds for which the foe is visible each time.</summary>
    public List<float> showTime { get; private set; } = [];

    [Read] public float hiddenTime { get; private set; }

    [Read] public List<float> distance { get; private set; } = [];

    [Read] public string type { get; private set; } = FoeHiddenType.Sequence;

    [Read] public float warningTime { get; private set; }

    [Read] public float damageWidth { get; private set; }

    [Read] public List<FoePointConfig> point { get; private set; } = [];

    public bool warning => warningTime > 0;

    /// <summary>The last one serves all further times.</summary>
    public float getShowTime(int index) => showTime.AtOrLast(index);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        showTime = parameters.oneOrMoreFloats("showTime");
    }
}
