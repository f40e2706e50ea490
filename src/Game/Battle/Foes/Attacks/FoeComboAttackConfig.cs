namespace Game.Battle;

/// <summary>Strikes that follow each other.</summary>
public sealed class FoeComboAttackConfig : FoeAttackConfig
{
    /// <summary>Otherwise it looks to the middle of the field.</summary>
    public bool faceHero { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        faceHero = parameters.boolValue("faceHero");
    }
}
