/*
 * Two sequences run side by side: Steps times the whole whirl, and Waves sends out the bullets
 * during it. Without a bullet only the first one runs. The movement turns towards the target on
 * each update.
 */
namespace Game.Battle;

/// <summary>
/// The escort chief whirls after the hero and sends out waves of whirlwinds. Before each wave, a wide mark around him fills.
/// </summary>
public sealed class Foe26Attack10 : Foe26BaseChargeAttack
{
    private const float WaveWidth = 12;

    public new Foe26Attack10Config config => (Foe26Attack10Config)base.config;

    protected override double SabreRate => attackRate;

    public override void FoeMoveObject_UpdateStay(float dt)
    {
        // Without a target the last direction stays in force.
        if (attackTarget is { } target)
            _targetRadian = Vector2Convert.radian(target.footCenter - enemy.footCenter);
        base.FoeMoveObject_UpdateStay(dt);
    }

    protected override IEnumerable<AttackStep> Steps()
    {
        yield return WindUp();
        Whirl();
        var waves = config.bulletConfig is { } con ? Perform(Waves(con)) : null;
        yield return config.atkTime;
        // Waves may be stopped in the middle of a countdown, before it hides its own mark, so the
        // mark is hidden after this.
        waves?.Stop();
        warningObject.hideWarning();
    }

    private IEnumerable<AttackStep> Waves(BulletConfig con)
    {
        // Counts down during the warnings: with an atkTime of 5 and an interval of 2, about 1 is
        // left after two waves, and no third begins.
        var left = config.atkTime;
        do
        {
            warningObject.rangeType = FoeRangeType.circle;
            warningObject.followVec = enemy.footCenter;
            warningObject.showWarning(config.bulletInterval, WaveWidth, UnitWarningFollowType.Position);
            yield return AttackStep.During(config.bulletInterval, dt =>
            {
                left -= dt;
                warningObject.followVec = enemy.footCenter;
            });
            warningObject.hideWarning();
            for (var shot = 0; shot < config.bulletCount; shot++)
            {
                if (_angle.Count == 0)
                    _angle.AddRange(config.angle);
                createBullet(con, con.duration, config.ignoreEdgeCollid);
            }
        }
        while (left >= config.bulletInterval);
    }
}
