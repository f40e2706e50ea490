namespace Game.Battle;

/// <summary>The attack stuns the hero.</summary>
public sealed class FoeAttackStunConfig : NSConfigObject
{
    /// <summary>Seconds.</summary>
    public float duration { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        duration = parameters.floatValue("duration");
    }
}
