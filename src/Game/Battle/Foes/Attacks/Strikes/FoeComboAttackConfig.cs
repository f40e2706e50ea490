namespace Game.Battle;

/// <summary>Settings of <see cref="FoeComboAttack"/>.</summary>
public sealed class FoeComboAttackConfig : FoeAttackConfig
{
    /// <summary>The foe attacks towards the hero; otherwise towards the middle of the field.</summary>
    public bool faceHero { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        faceHero = parameters.boolValue("faceHero");
    }
}
