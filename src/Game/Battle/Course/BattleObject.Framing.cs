namespace Game.Battle;

/// <summary>
/// The camera's framing of the fight: it makes room for a boss without hiding the hero, and keeps a fight at the front clear of
/// the buttons.
/// </summary>
public sealed partial class BattleObject
{
    /// <summary>
    /// How far the view moves towards a boss, as a share of his distance. A boss is wider than the hero, so it is more than half.
    /// </summary>
    private const float BossShare = 0.68f;

    private const float LargestLean = 5.4f;

    /// <summary>The sight on each side of the view's middle at the usual distance.</summary>
    private const float HalfView = 7.5f;

    /// <summary>The lower edge of the stage's title, over the middle line of the field.</summary>
    private const float SightAbove = 14;

    /// <summary>What shall be seen beyond a boss, whose weapon is longer than his body is wide.</summary>
    private const float BossMargin = 1.2f;

    /// <summary>How far the view steps back at most, to show a boss and a hero who are far from each other.</summary>
    private const float FarthestView = 1.85f;

    /// <summary>A boss further away marches off, or is still coming: the view stays with the hero.</summary>
    private const float FarthestBoss = 24;

    /// <summary>Quick enough to show the boss when he strikes.</summary>
    private const float StepBackSpeed = 8;

    /// <summary>Slow, since a hero who has fled comes back in leaps.</summary>
    private const float ReturnSpeed = 1.2f;

    /// <summary>A boss's helpers further away don't move the view.</summary>
    private const float FarthestHelper = 12;

    /// <summary>Up to this distance from the middle of the view, a foe is seen whole.</summary>
    private const float SeenWhole = 6.2f;

    /// <summary>Below this height, fighters come close to the buttons.</summary>
    private const float FrontLine = -1.8f;

    /// <summary>
    /// The greatest shift of the view. It is less than the height of the tab bar, which covers the ground's lower edge.
    /// </summary>
    private const float DeepestDip = 1.2f;

    private const float FramingSpeed = 7;

    /// <summary>How far the view moves towards a crowd, as a share of its mean distance.</summary>
    private const float CrowdShare = 0.7f;

    private const float LargestCrowdLean = 2.6f;

    /// <summary>Foes further away are still coming.</summary>
    private const float FarthestOfCrowd = 8;

    /// <summary>Slow, since the hero leaps from one side of a crowd to the other.</summary>
    private const float CrowdFramingSpeed = 1.5f;

    /// <summary>The hero's drawing order on the layer of effects: only what flies covers him.</summary>
    private const int InFrontOfEffects = 100;

    /// <summary>The paper line that keeps the hero apart from whatever is behind him.</summary>
    private static readonly Color HeroRim = Color.Parse("#FFF6E4");

    private readonly CrowdSpread crowd = new();

    /// <summary>Where the view stood when it began to step back.</summary>
    private float middleOfStepBack;

    /// <summary>The sparks of hits on anybody.</summary>
    public HitSparks sparks { get; } = new();

    private void FrameFight(float dt)
    {
        sparks.Update(dt);
        if (hero is { nodeExist: true })
        {
            hero.auras.Update(dt);
            if (hero.heroNode.sa is { } figure)
            {
                (figure.zLayer, figure.zOrder) = (SortingLayer.UnitEffect, InFrontOfEffects);
                figure.state.Rim = HeroRim;
            }

            if (edge != null)
                crowd.Update(unitMgr.activeEnemies(), hero, edge.moveRect, dt);
        }

        if (mainNode.battleCamera is { } view)
        {
            var boss = BossToShow();
            StepBack(view, boss, dt);
            var wanted = WantedLean(boss, view.Distance);
            view.Lean = new Vector2(
                float.Lerp(view.Lean.X, wanted.X, Math.Min(1, (boss == null ? CrowdFramingSpeed : FramingSpeed) * dt)),
                float.Lerp(view.Lean.Y, wanted.Y, Math.Min(1, FramingSpeed * dt)));
        }
    }

    /// <summary>
    /// Whether a foe is nowhere to be seen, and strikes from there. The danger then lies around the hero. Those who come or speak are
    /// hidden from the hero, too, but not from the player.
    /// </summary>
    private static bool HasVanished(Foe foe) => foe is { isHidden: true, currentState: FoeBaseAttack };

    private Foe? BossToShow()
    {
        if (hero is not { nodeExist: true } || stageObj?.foes.Find(static foe => foe is { nodeExist: true, isBoss: true }) is not { } boss
            || HasVanished(boss))
        {
            return null;
        }

        return MathF.Abs(boss.footCenter.X - hero.footCenter.X) < FarthestBoss ? boss : null;
    }

    /// <summary>Steps back with the view as far as a boss needs it who is far off or high in the air, and returns when he is near or gone.</summary>
    private void StepBack(FollowCamera view, Foe? boss, float dt)
    {
        var wanted = 1f;
        if (boss != null)
        {
            var gap = Math.Abs(boss.footCenter.X - hero.footCenter.X);
            var aside = (gap + boss.size.X / 2 + BossMargin) / (LargestLean + HalfView);
            var above = (boss.footCenter.Y + boss.size.Y) / SightAbove;
            wanted = Math.Clamp(Math.Max(aside, above), 1, FarthestView);
        }

        if (view.Distance == 1)
            middleOfStepBack = view.Position.X;
        if (wanted == view.Distance)
            return;

        var isOnHisWay = view.DeadZoneHeight < 1; // the hero leaps to another place, and the view follows him up
        var speed = wanted > view.Distance || isOnHisWay ? StepBackSpeed : ReturnSpeed;
        view.Distance = float.Lerp(view.Distance, wanted, Math.Min(1, speed * dt));
        if (MathF.Abs(view.Distance - wanted) < 0.001f)
            view.Distance = wanted;
        room?.roomNode?.KeepSceneryLarge(view.Distance, middleOfStepBack);
    }

    /// <param name="distance">How far the view has stepped back.</param>
    private Vector2 WantedLean(Foe? boss, float distance)
    {
        if (hero is not { nodeExist: true } || stageObj is not { foes.Count: > 0 })
            return Vector2.Zero;

        var own = hero.footCenter;
        var aside = LeanToCrowd(own.X);
        if (boss != null)
        {
            var gap = boss.footCenter.X - own.X;
            var largest = LargestLean * distance;
            aside = MathF.CopySign(Math.Clamp(Math.Max(Math.Abs(gap) * BossShare, LeanToHelpers(own.X, gap)), 0, largest), gap);
        }

        var front = own.Y;
        foreach (var foe in stageObj.foes)
            front = foe.nodeExist ? Math.Min(front, foe.footCenter.Y) : front;
        return new Vector2(aside, mainNode.inNormalBattle ? Math.Clamp(front - FrontLine * distance, -DeepestDip, 0) : 0);
    }

    /// <summary>How far the view must move to show those who stand behind a boss.</summary>
    private float LeanToHelpers(float own, float toBoss)
    {
        var farthest = 0f;
        foreach (var foe in stageObj.foes)
        {
            var way = (foe.footCenter.X - own) * Math.Sign(toBoss);
            if (foe.nodeExist && way < FarthestHelper)
                farthest = Math.Max(farthest, way);
        }

        return farthest - SeenWhole;
    }

    private float LeanToCrowd(float own)
    {
        var (sum, count, nearest) = (0f, 0, float.PositiveInfinity);
        foreach (var foe in stageObj.foes)
        {
            if (foe is not { nodeExist: true, active: true } || HasVanished(foe))
                continue;

            var gap = foe.footCenter.X - own;
            if (Math.Abs(gap) < Math.Abs(nearest))
                nearest = gap;
            if (Math.Abs(gap) > FarthestOfCrowd)
                continue;

            sum += gap;
            count++;
        }

        if (count > 0)
            return Math.Clamp(sum / count * CrowdShare, -LargestCrowdLean, LargestCrowdLean);

        // Nobody else comes, so the hero goes to the last ones, striking all the way: the player must see at whom.
        return float.IsFinite(nearest) && stageObj.bornObject.currentWaveObj is { isOver: true }
            ? MathF.CopySign(LargestLean, nearest)
            : 0;
    }
}
