namespace Game.Battle;

/// <summary>
/// The escort chief lets the ground burst ahead of him, again and again. If he is interrupted, his next attack goes on with the
/// same burst.
/// </summary>
public sealed class Foe26Attack2 : FoeBombAttack
{
    private const float LongestWarning = 10;

    private static readonly string[] preAnimes = ["atkpre4", "atkpre5", "atkpre6"];
    private static readonly string[] atkAnimes = ["atk4", "atk5", "atk6"];

    private int _curBulletIndex;
    private bool isBursting;

    public new Foe26Attack2Config config => (Foe26Attack2Config)base.config;

    /// <summary>There is no wind-up to go back to: thrown out of his bursts, the chief walks before he goes on with them.</summary>
    public override void prepare() => status = FoeAttackStatus.StayOver;

    public override void runStayOverAction() => Perform(Bursts());

    public override void WillExit(State? next, bool disposed)
    {
        Shots.RemoveAll();
        isBursting = false;
        base.WillExit(next, disposed);
    }

    /// <summary>The burst deals the damage, not the sabre.</summary>
    public override void eventAtkTrigger()
    {
        if (!isBursting)
            base.eventAtkTrigger();
    }

    private IEnumerable<AttackStep> Bursts()
    {
        enemy.removeLinearVelocity();
        for (; _curBulletIndex < config.bulletConfig.Count; _curBulletIndex++)
            yield return AttackStep.Of(Burst(config.bulletConfig[_curBulletIndex]!, _curBulletIndex));
        _curBulletIndex = 0;
        status = FoeAttackStatus.Over;
    }

    private IEnumerable<AttackStep> Burst(BulletConfig con, int turn)
    {
        var bulletPos = enemy.footCenter + new Vector2(enemy.direction * con.size.X * SandShock.Lead, 0);
        var bullet = Shots.Put(
            con, bulletPos, burst => (burst.ani, burst.attackRate) = (atkAnimes.Cycled(turn, ""), con.attackRate));
        enemy.disableHitFlyByState = false;
        enemy.playAnime(preAnimes.Cycled(turn, ""), false);
        yield return AttackStep.Until(() => bullet is not FoeBaseBullet { IsPending: true }, LongestWarning);

        resetHurtId();
        isBursting = enemy.disableHitFlyByState = true;
        SandShock.Put(enemy, bulletPos, con.size.X);
        yield return enemy.playAnime(atkAnimes.Cycled(turn, ""), false);
        isBursting = false;
        Shots.RemoveAll();
    }
}
