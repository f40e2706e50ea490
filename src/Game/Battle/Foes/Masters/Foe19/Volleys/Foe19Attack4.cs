namespace Game.Battle;

/// <summary>
/// After one strike, several volleys come down one after the other, each around the place where the hero then stands.
/// </summary>
public sealed class Foe19Attack4 : Foe19Attack1
{
    public new Foe19Attack4Config config => (Foe19Attack4Config)base.config;

    public override void createBulletPrepare() => Perform(Instalments());

    /// <summary>The last volley ends the attack, not the strike.</summary>
    public override void runStayOverAction() { }

    private IEnumerable<AttackStep> Instalments()
    {
        yield return AttackStep.Series(config.bulletConfig.Count, config.interval, index => createBullet(config.bulletConfig[index]!));
        yield return AttackStep.Of(Rest());
    }
}
