namespace Game.Battle;

public sealed class SkinAnimeConfig : NSConfigObject
{
    /// <summary>A factor on the damage of this strike.</summary>
    public float attackRate { get; private set; }

    public int attackCount { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        attackRate = parameters.floatValue("attackRate");
        attackCount = parameters.intValue("attackCount");
    }
}
