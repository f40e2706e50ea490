namespace Game.Battle;

/// <summary>
/// The escort chief whirls off in one random direction, and sends a whirlwind in each of the others. <c>atkTime</c> includes the
/// wind-up.
/// </summary>
public class Foe26Attack6 : Foe26BaseChargeAttack
{
    public new Foe26FanConfig config => (Foe26FanConfig)base.config;

    public override void atkMoveStart()
    {
        _targetRadian = DrawRadian();
        config.bulletConfig.ForEach(con => createBullet(con!, config.atkTime));
        base.atkMoveStart();
    }

    protected override IEnumerable<AttackStep> Steps()
    {
        _angle.AddRange(config.angle);
        var windUp = WindUp();
        yield return windUp;
        Whirl();
        yield return config.atkTime - windUp;
    }
}

public sealed class Foe26Attack7 : Foe26Attack6;
