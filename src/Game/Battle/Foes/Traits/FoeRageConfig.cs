namespace Game.Battle;

/// <summary>Settings of <see cref="FoeRage2Skill"/>.</summary>
public sealed class FoeRageConfig : NSConfigObject
{
    public int startStage { get; private set; }

    public int summonStage { get; private set; }

    public FoeSummonConfig? summon { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        startStage = parameters.intValue("startStage");
        summonStage = parameters.intValue("summonStage");
        summon = parameters.objectIfThere<FoeSummonConfig>("summon");
    }
}
