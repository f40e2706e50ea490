namespace Game.Battle;

/// <summary>
/// Keeps a crowd readable: foes who would hide the hero or each other are drawn a step further out, and a little higher or lower on
/// the ground. Near the hero their figures move, so that their weapons and shots go with them; further away, and on top of that, they
/// are only drawn elsewhere. Who is still covered by others lies in mist, as all that is far away; only bosses never do.
/// </summary>
internal sealed class CrowdSpread
{
    /// <summary>Up to this distance from the hero, figures move.</summary>
    private const float Near = 5;

    /// <summary>Foes further away are outside the picture.</summary>
    private const float Sight = 9;

    /// <summary>Each foe is compared with all others, so there is a limit. More don't fit around the hero.</summary>
    private const int LargestCrowd = 16;

    /// <summary>The room on each side of the hero, with his weapon.</summary>
    private const float HeroRoom = 1.7f;

    /// <summary>The room on each side of a foe, as a share of its body's width.</summary>
    private const float FoeRoom = 0.95f;

    /// <summary>Foes of whom one stands so much higher on the ground don't hide each other.</summary>
    private const float Depth = 2.2f;

    /// <summary>As much higher or lower, a foe doesn't come near the hero.</summary>
    private const float HeroDepth = 2.8f;

    /// <summary>The longest step: weapons must still reach the one whom they hit.</summary>
    private static readonly Vector2 LongestStep = new(1.3f, 0.9f);

    /// <summary>How far from its figure's place a foe is drawn at most: beside the hero, and out of his reach.</summary>
    private static readonly Vector2 LongestDrawnStep = new(0.9f, 0.9f);

    private static readonly Vector2 LongestDrawnStepAfar = new(1.8f, 1.5f);

    /// <summary>Up to this distance from the hero, foes are beside him; at twice the distance, they are out of his reach.</summary>
    private const float Reach = 2.5f;

    /// <summary>The room of foes who are only drawn elsewhere, compared with those whose figures move: it includes their props.</summary>
    private const float DrawnRoom = 1.5f;

    /// <summary>From this number of foes on, only one of the common ones shows the effects on it over its head.</summary>
    private const int ManyRows = 3;

    private const float Push = 9;
    private const float Return = 0.8f;

    /// <summary>Units per second; faster foes would seem to slide.</summary>
    private const float TopSpeed = 3;

    /// <summary>Whoever leaps, dashes or is thrown is drawn aside faster, at up to this share of his own speed: he is soon there.</summary>
    private const float LeapShare = 0.6f;

    /// <summary>The mist over a foe who is wholly covered, and how fast it comes and goes.</summary>
    private const float ThickestHaze = 0.42f, HazeSpeed = 3;

    /// <summary>As long as no more of a foe is covered, it stays clear.</summary>
    private const float CoveredInPassing = 0.2f;

    private readonly List<Foe> crowd = [];

    /// <summary>Where each of the crowd is seen.</summary>
    private readonly List<Vector2> places = [];

    /// <param name="ground">The area in which figures may stand.</param>
    public void Update(ActiveUnits units, Hero hero, Rect ground, float dt)
    {
        MoveFigures(units, hero.footCenter, ground, dt);
        DrawAside(units, hero.footCenter, ground, dt);
        ShowDepth(dt);
        ChooseRow();
    }

    private void MoveFigures(ActiveUnits units, Vector2 middle, Rect ground, float dt)
    {
        crowd.Clear();
        places.Clear();
        foreach (var unit in units)
        {
            // Whoever flies, falls or lies keeps his step, or his figure would slide.
            if (unit is not Foe { active: true, isHidden: false, isAir: false, ins.isGroupCtrl: false } foe)
                continue;

            if (crowd.Count < LargestCrowd && Vector2.DistanceSquared(foe.footCenter, middle) < Near * Near)
                Add(foe, foe.footCenter + foe.StepAside);
            else
                foe.StepAside += Limit(-foe.StepAside, TopSpeed * dt);
        }

        for (var i = 0; i < crowd.Count; i++)
        {
            var foe = crowd[i];
            if (foe.foeConfig.isStatic)
                continue;

            var wish = foe.StepAside * -Return + Push * (AwayFromHero(i, middle) + AwayFromOthers(i, middle, 1));
            var step = Vector2.Clamp(foe.StepAside + Limit(wish, TopSpeed) * dt, -LongestStep, LongestStep);
            step.X = NotTowards(middle, foe, step.X, foe.StepAside.X);
            foe.StepAside = OnGround(foe.footCenter, step, ground);
            places[i] = foe.footCenter + foe.StepAside;
        }
    }

    private void DrawAside(ActiveUnits units, Vector2 middle, Rect ground, float dt)
    {
        crowd.Clear();
        places.Clear();
        foreach (var unit in units)
        {
            if (crowd.Count < LargestCrowd && unit is Foe { active: true, isHidden: false, ins.isGroupCtrl: false } foe
                && MathF.Abs(foe.footCenter.X - middle.X) < Sight)
                Add(foe, foe.SeenAt);
        }

        for (var i = 0; i < crowd.Count; i++)
        {
            var foe = crowd[i];
            var speed = foe.velocity.Length() * LeapShare;
            if (!foe.isAir)
                speed = Math.Max(TopSpeed, speed);
            if (foe.foeConfig.isStatic || speed == 0)
                continue; // the others make room for whoever lies there

            var away = Math.Clamp(MathF.Abs(foe.footCenter.X - middle.X) / Reach - 1, 0, 1);
            var longest = Vector2.Lerp(LongestDrawnStep, LongestDrawnStepAfar, away);
            var wish = foe.DrawnAside * -Return + Push * AwayFromOthers(i, middle, DrawnRoom);
            var step = Vector2.Clamp(foe.DrawnAside + Limit(wish, speed) * dt, -longest, longest);
            if (away < 1)
                step.X = NotTowards(middle, foe, step.X, foe.DrawnAside.X);
            var figure = foe.footCenter + foe.StepAside;
            foe.DrawnAside = OnGround(figure, step, ground);
            places[i] = foe.SeenAt;
        }
    }

    /// <summary>Lets foes who are covered by others fade into the mist, so that the ones in front stand out.</summary>
    private void ShowDepth(float dt)
    {
        for (var i = 0; i < crowd.Count; i++)
        {
            if (crowd[i].sa?.state is not { } figure)
                continue;

            var clear = 1f;
            for (var j = 0; j < crowd.Count; j++)
            {
                if (i != j && IsInFront(j, i))
                    clear *= 1 - ShareCovered(i, j);
            }

            var wish = crowd[i].isBoss ? 0 : ThickestHaze * Math.Clamp((1 - clear - CoveredInPassing) / (1 - CoveredInPassing), 0, 1);
            if (figure.Haze != wish)
                figure.Haze += Math.Clamp(wish - figure.Haze, -HazeSpeed * dt, HazeSpeed * dt);
        }
    }

    /// <summary>Who flies is in front of all, and who stands lower on the ground is nearer.</summary>
    private bool IsInFront(int index, int other) =>
        crowd[index].isAir != crowd[other].isAir ? crowd[index].isAir
        : places[index].Y != places[other].Y ? places[index].Y < places[other].Y
        : index > other;

    private float ShareCovered(int index, int front)
    {
        var (size, otherSize) = (crowd[index].size, crowd[front].size);
        var apart = Vector2.Abs(places[front] + new Vector2(0, otherSize.Y / 2) - places[index] - new Vector2(0, size.Y / 2));
        var common = Vector2.Clamp((size + otherSize) / 2 - apart, Vector2.Zero, size);
        return common.X * common.Y / (size.X * size.Y);
    }

    /// <summary>Counters over all heads would hide whoever stands behind: the foe with the highest ones keeps them, and so do named foes.</summary>
    private void ChooseRow()
    {
        Foe? chosen = null;
        var most = -1;
        foreach (var foe in crowd)
        {
            var count = foe.ShowsBuffRow ? 1 : 0; // who has them keeps them for a while
            foreach (var buff in foe.buffs.Array)
                count += buff.count;
            if (foe.IsNamed || count <= most)
                continue;

            (chosen, most) = (foe, count);
        }

        foreach (var foe in crowd)
            foe.ShowsBuffRow = crowd.Count < ManyRows || foe.IsNamed || foe == chosen;
    }

    /// <summary>Others may not push a foe towards the hero.</summary>
    private static float NotTowards(Vector2 hero, Foe foe, float step, float before) =>
        foe.footCenter.X < hero.X ? Math.Min(step, Math.Max(before, 0)) : Math.Max(step, Math.Min(before, 0));

    private void Add(Foe foe, Vector2 place)
    {
        crowd.Add(foe);
        places.Add(place);
    }

    private static float RoomOf(Foe foe) => foe.size.X * FoeRoom;

    /// <summary>To the side only, and never to the other one: the foe looks at the hero.</summary>
    private Vector2 AwayFromHero(int index, Vector2 hero)
    {
        var foe = crowd[index];
        var side = foe.footCenter.X < hero.X ? -1 : 1;
        var way = places[index] - hero;
        var overlap = 1 - Math.Max(0, way.X * side) / (HeroRoom + RoomOf(foe));
        var depth = 1 - Math.Abs(way.Y) / HeroDepth;
        return new Vector2(side * Math.Max(0, overlap) * Math.Max(0, depth), 0);
    }

    /// <param name="room">The room of each foe, compared with the usual one.</param>
    private Vector2 AwayFromOthers(int index, Vector2 hero, float room)
    {
        var foe = crowd[index];
        var sum = Vector2.Zero;
        for (var i = 0; i < crowd.Count; i++)
        {
            if (i == index)
                continue;

            var other = crowd[i];
            var way = (places[index] - places[i]) / new Vector2((RoomOf(foe) + RoomOf(other)) * room, Depth);
            var distance = way.Length();
            if (distance >= 1)
                continue;

            // Of two on the same spot, the one who came later stands further out and higher.
            var later = index > i ? 1 : -1;
            var apart = distance > 0.05f ? way / distance : new Vector2(foe.footCenter.X < hero.X ? -later : later, later) * 0.7f;
            sum += apart * (1 - distance);
        }

        return sum;
    }

    private static Vector2 Limit(Vector2 way, float longest) => Vector2.Clamp(way, new(-longest), new(longest));

    /// <summary>Foes enter from outside the ground; there they may not be drawn further out.</summary>
    private static Vector2 OnGround(Vector2 foot, Vector2 step, Rect ground) => Vector2.Clamp(
        foot + step,
        Vector2.Min(foot, new(ground.X, ground.Y)),
        Vector2.Max(foot, new(ground.Right, ground.FarY))) - foot;
}
