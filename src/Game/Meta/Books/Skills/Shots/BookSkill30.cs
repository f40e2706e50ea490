/*
 * Answers dodged hits with delayed counterattacks. A dodge that passes checkTriggerEffect puts a
 * BookSkill30Object into objs, and enableUpdate advances each entry on its own timer, so several
 * can be pending at once. When an entry's time is up it calls Return, which fires one shot at each
 * active enemy, and marks itself for removal.
 */
namespace Game.Battle;

/// <summary>When the hero dodges a hit, its damage is returned and shared among all foes.</summary>
public sealed class BookSkill30 : BookSkillByCD
{
    private const string Figure = "eft_skill_47";
    private const float FlightTime = 0.2f;

    private readonly List<BookSkill30Object> objs = [];

    public override void triggerDodgeEvent(UnitHurtParameters ps, DodgeData dodgeData)
    {
        if (ps.isDodging && checkTriggerEffect())
            objs.Add(new BookSkill30Object(this, ps.realAttack));
    }

    public override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        foreach (var blow in objs)
            blow.update(dt);
        objs.RemoveAll(static blow => blow.deleteLater);
    }

    public override void stop(bool dispose)
    {
        // Disposes the figures still on screen. Pending blows are dropped without being returned.
        objs.ForEach(static blow => blow.stop());
        objs.Clear();
        base.stop(dispose);
    }

    private void Return(double attack)
    {
        var foes = unitMgr.activeEnemies().ToList();
        foreach (var foe in foes)
        {
            var shot = createBulletInstance(BookConfig.bullet!, hero.getHeadXY(heroNode.parent!, new Vector2(0, 1.5f)));
            // The divisor is the size of the list taken above, so the shares add up to the whole:
            // rate 1.5, attack 200 and 4 foes give 75 each. Abs keeps the result positive
            // whichever sign the attack has.
            shot.actualAttack = Math.Abs(bookData.finalRate * attack / foes.Count);
            (shot.impactSa, shot.impactAni) = (Figure, "skill2");
            var path = ShotTowards(shot, foe.bodyCenter).locus!;
            (path.calSpeedByMoveTime, path.moveTime, path.targetVec, path.targetUnit) = (true, FlightTime, foe.bodyCenter, foe);
            hero.createBullet(shot);
        }
    }

    /// <summary>One dodged hit: after a moment it gathers above the hero's head, then it flies at the foes.</summary>
    private sealed class BookSkill30Object(BookSkill30 bookSkill, double realAttack)
    {
        private static readonly Vector2 OverHead = new(0, 150);

        private float delay = 0.8f;
        private SkeletonAnimation? sa;

        public bool deleteLater { get; private set; }

        public void update(float dt)
        {
            // Runs out twice. The first time sa is null, so Gather shows the figure and refills
            // delay; the second time sa is set and the blow is returned. If Gather gets no graph,
            // the blow is returned at once.
            if ((delay -= dt) <= 0 && (sa != null || !Gather()))
            {
                stop();
                bookSkill.Return(realAttack);
            }

            if (sa?.graph is { Parent: { } layer } graph)
                graph.Position = bookSkill.hero.getHeadXY(layer, OverHead);
        }

        public void stop()
        {
            sa?.graph?.Dispose();
            (sa, deleteLater) = (null, true);
        }

        private bool Gather()
        {
            sa = SkeletonAnimation_Init.getSkeletonAnimationGGraph(Figure);
            if (sa?.graph is not { } graph)
                return false;

            bookSkill.hero.mainNode.battleNode.fgUINode.AddChild(graph);
            delay = SkeletonAnimation.SetAnimation(sa, "skill1");
            return true;
        }
    }
}
