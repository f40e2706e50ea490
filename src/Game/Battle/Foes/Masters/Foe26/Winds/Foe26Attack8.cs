namespace Game.Battle;

/// <summary>The escort chief stays where he is, and sends out a fan of whirlwinds.</summary>
public sealed class Foe26Attack8 : Foe26BaseWindAttack
{
    public new Foe26FanConfig config => (Foe26FanConfig)base.config;

    public override int atkRangeType => FoeRangeType.circle;

    protected override IEnumerable<AttackStep> Steps()
    {
        _angle.AddRange(config.angle);
        enemy.disableHitFlyByState = true;
        var windUp = WindUp();
        warningObject.showWarning(windUp, DangerWidth);
        yield return windUp;
        warningObject.hideWarning();
        GameSoundManager.playSFX("SkillWhirl", 1);
        config.bulletConfig.ForEach(con => createBullet(con!, config.atkTime));
    }
}
