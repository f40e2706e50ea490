namespace Game.Battle;

/// <summary>Settings of <see cref="FoeFakeSkill"/>.</summary>
public sealed class FoeFakeConfig : NSConfigObject
{
    public List<string> desc { get; private set; } = [];

    public int hitCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        desc = parameters.stringListValue("desc");
        hitCount = parameters.intValue("hitCount");
    }
}
