namespace Game.Battle;

/// <summary>Settings of <see cref="FoeHiddenMove"/>.</summary>
public class FoeHiddenMoveConfig : FoeMoveConfig
{
    /// <summary>Seconds for which the foe is visible each time.</summary>
    public List<float> showTime { get; private set; } = [];

    public float hiddenTime { get; private set; }

    public List<float> distance { get; private set; } = [];

    public string type { get; private set; } = "";

    public float warningTime { get; private set; }

    public float damageWidth { get; private set; }

    public List<FoePointConfig> point { get; private set; } = [];

    public bool warning => warningTime > 0;

    /// <summary>The last one serves all further times.</summary>
    public float getShowTime(int index) => showTime.AtOrLast(index);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        showTime = parameters.oneOrMoreFloats("showTime");
        hiddenTime = parameters.floatValue("hiddenTime");
        distance = parameters.floatListValue("distance");
        type = parameters.stringValue("type", FoeHiddenType.Sequence);
        warningTime = parameters.floatValue("warningTime");
        damageWidth = parameters.floatValue("damageWidth");
        point = parameters.objectListValue<FoePointConfig>("point");
    }
}
