namespace Game.Battle;

/// <summary>Settings of <see cref="FoeDodgeSkill"/>.</summary>
public sealed class FoeDodgeConfig : NSConfigObject
{
    public float rate { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        rate = parameters.floatValue("rate");
    }
}
