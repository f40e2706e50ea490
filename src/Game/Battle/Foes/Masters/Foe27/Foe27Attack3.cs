/*
 * Sends out one afterimage after another while the foe is hidden, and keeps those under way in
 * bulletList. Each reports through pushEvent, which takes it off the list and stores its end in
 * lastEnd. Once the list is empty, Afterimages moves the foe to lastEnd and sets the blink's
 * status to Over.
 */
namespace Game.Battle;

/// <summary>
/// The impatient master vanishes, and his afterimages dash through places around the hero. He appears where the last one ends.
/// </summary>
public sealed class Foe27Attack3 : FoeBlinkAttack
{
    /// <summary>
    /// Limits the final wait, so that an afterimage that doesn't report can't hold up the attack
    /// for good.
    /// </summary>
    private const float LongestDash = 10;

    private readonly List<Foe27Bullet1> bulletList = [];
    private Vector2 lastEnd;

    public new Foe27Attack3Config config => (Foe27Attack3Config)base.config;

    public override void WillExit(State? next, bool disposed)
    {
        // An afterimage may outlive the state, and must not call back into an attack that has
        // ended.
        bulletList.ForEach(afterimage => afterimage.pushEvent -= onBulletPush);
        bulletList.Clear();
        base.WillExit(next, disposed);
    }

    public override void runBlinkPrepareAction() => Clock.Start(Blink.Vanish());

    public override void runBlinkStayAction() => Perform(Afterimages());

    public override void runBlinkOverAction()
    {
        Blink.Show();
        enemy.playAppearAnime();
        stateOver();
    }

    private IEnumerable<AttackStep> Afterimages()
    {
        // If no afterimage reports, the foe reappears where he vanished.
        lastEnd = enemy.footCenter;
        // Drawing removes entries, so it works on a copy and leaves the settings whole for the
        // next attack.
        List<float> pos = [.. config.pos];
        createBullet(pos.getRandomOneByRemove());
        while (pos.Count > 0)
        {
            yield return config.bulletInterval;
            createBullet(pos.getRandomOneByRemove());
        }

        yield return AttackStep.Until(() => bulletList.Count == 0, LongestDash);
        enemy.footCenter = lastEnd;
        skillStatus = FoeBlinkAttackStatus.Over;
    }

    private void createBullet(float offset)
    {
        var con = config.bulletConfig!;
        var way = new LocusData { speed = con.speed, moveTime = config.atkTime, targetUnit = attackTarget };
        var place = Shots.TargetFoot + new Vector2(offset, 0);
        // Only an afterimage has the event that the wait relies on. Anything else is not put on
        // the list.
        if (Shots.Fly(con, place, way, shot => shot.warningTime = config.bulletPrepareTime) is not Foe27Bullet1 afterimage)
            return;

        bulletList.Add(afterimage);
        afterimage.pushEvent += onBulletPush;
    }

    /// <summary>
    /// Afterimages may report in any order; the latest report decides where the foe appears.
    /// </summary>
    private void onBulletPush(Foe27Bullet1 afterimage)
    {
        bulletList.Remove(afterimage);
        afterimage.pushEvent -= onBulletPush;
        lastEnd = enemy.getMovePositionByRadian(afterimage.bodyCenter, FloatConvert.toRadian(afterimage.bulletAngle));
    }
}
