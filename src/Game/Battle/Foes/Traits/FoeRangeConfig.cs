namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRangeSkill"/>.</summary>
public sealed class FoeRangeConfig : NSConfigObject
{
    public float interval { get; private set; }

    public float changeRange { get; private set; }

    public float minRange { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        interval = parameters.floatValue("interval");
        changeRange = parameters.floatValue("changeRange");
        minRange = parameters.floatValue("minRange");
    }
}
