namespace Game.Battle;

/// <summary>Settings of <see cref="FoeSplitSummonMove"/>.</summary>
public sealed class FoeSplitSummonMoveConfig : FoeMoveConfig
{
    public FoeSummonConfig? summon { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        summon = parameters.objectIfThere<FoeSummonConfig>("summon");
    }
}
