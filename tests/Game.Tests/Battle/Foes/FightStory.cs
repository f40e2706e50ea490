using System.Globalization;
using EducationUI;

namespace Game.Tests.Battle;

/// <summary>
/// What the player sees of the foes in a fight, told for a <see cref="Ledger"/>: a line for each attack, move, pause or other state of a kind,
/// with all that was seen meanwhile. Call <see cref="Watch"/> after each frame.
/// </summary>
/// <param name="leader">The foe whose line has what belongs to nobody: shots, effects, marks on the ground, words.</param>
internal sealed class FightStory(BattleObject fight, Foe leader)
{
    private const double FrameTime = 1 / 60.0;
    private const int LongestOrder = 12;

    private readonly OrderedDictionary<string, Act> acts = [];
    private readonly Dictionary<Foe, Act> playing = [];
    private readonly Dictionary<Foe, Act> struck = [];
    private readonly List<string> order = [];
    private readonly HashSet<object> known = [];
    private readonly FieldWatch field = new(fight.battleScene.container, fight.hero.node, fight.room?.node);

    public IEnumerable<string> Lines()
    {
        foreach (var (name, act) in acts)
            yield return $"{name}: {act}";
        if (order.Distinct().Count() > 1)
            yield return $"order: {string.Join(", ", order)}";
        foreach (var left in field.Shown().Where(static figure => !FieldStory.Sparks.Contains(figure.Split(' ')[0])))
            yield return $"afterwards there is still: {left}";
    }

    /// <summary>Counts a hit on the hero for the attack that its foe began last.</summary>
    public void OnHeroHurt(UnitHurtParameters hit)
    {
        if (hit.sourceUnit is not Foe foe || struck.GetValueOrDefault(foe) is not { } act)
            return;

        act.Hits++;
        act.Damage -= hit.realChange / foe.healthIns.attack;
    }

    public void Watch()
    {
        foreach (var foe in fight.mainNode.unitMgr.activeUnits(UnitGroup.Foe).OfType<Foe>())
            Follow(foe);
        if (!playing.TryGetValue(leader, out var main))
            return;

        foreach (var figure in field.News())
        {
            var owner = playing.FirstOrDefault(each => each.Key.sa == figure);
            if (owner.Key != null)
                owner.Value.See(figure.state.Track(0)!.Animation);
            else if (!FieldStory.Sparks.Contains(figure.state.Data!.Key))
                main.See(FieldWatch.NameOf(figure), figure.getBonePosition(fight.battleScene, null).X - fight.hero.footCenter.X);
        }

        foreach (var mark in fight.warningAreaObjs.Array)
        {
            if (known.Add(mark))
            {
                main.See(
                    Invariant($"mark {FoeRangeType.Types.First(type => type.Value == mark.rangeType).Key} {mark.range:0.0}")
                        + (PointsAway(mark) ? " away" : ""),
                    mark.pos.X - fight.hero.footCenter.X);
            }
        }

        foreach (var bubble in fight.mainNode.battleUINode.dialogNode.Children.OfType<HeroDialogNode1>())
        {
            if (bubble is { Visible: true, dialogLabel.Text.Length: > 0 } && known.Add(bubble.dialogLabel.Text))
                main.See($"「{bubble.dialogLabel.Text}」");
        }
    }

    private static string NameOf(Foe foe) => foe.currentState is FoeBaseAttack attack
        ? $"{foe.foeConfig.id} {foe.ins.atkSkillObj.nextKey} ({attack.stateType})"
        : $"{foe.foeConfig.id} {foe.currentState?.stateType}";

    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);

    /// <summary>Whether the mark reaches away from the hero.</summary>
    private bool PointsAway(WarningAreaObject mark)
    {
        if (mark.rangeType is not (FoeRangeType.rect or FoeRangeType.weakRect))
            return false;

        var drawn = fight.battleScene.bgEffectNode.childrenArray.OfType<CCSprite>()
            .Where(static sprite => sprite is { visible: true, anchorPoint.X: 0 }).MinBy(sprite => Vector2.Distance(sprite.xy, mark.pos));
        return drawn != null && MathF.Cos(drawn.radian) * (fight.hero.footCenter.X - mark.pos.X) < -0.5f;
    }

    /// <summary>The horizontal distance from the hero.</summary>
    private float Gap(Vector2 place) => MathF.Abs(place.X - fight.hero.footCenter.X);

    private void Follow(Foe foe)
    {
        var name = NameOf(foe);
        if (!acts.TryGetValue(name, out var act))
            acts[name] = act = new Act();
        if (playing.GetValueOrDefault(foe) != act)
        {
            playing[foe] = act;
            act.Times++;
            if (foe.currentState is FoeBaseAttack)
                Strike(foe, act);
        }

        act.Seconds += FrameTime;
        act.Gaps += Gap(foe.footCenter) * FrameTime;
        act.Height = Math.Max(act.Height, foe.footCenter.Y - foe.groundCenter.Y);
        act.Steady += foe.disableHitFlyCount > 0 ? FrameTime : 0;
        act.Safe += foe.assailable && foe.canBeFindObj.result ? 0 : FrameTime;
        if (foe.isHidden)
            act.Hidden += FrameTime;
        else if (foe.isFaceRight != fight.hero.footCenter.X > foe.footCenter.X)
            act.Averted += FrameTime;
    }

    private void Strike(Foe foe, Act act)
    {
        struck[foe] = act;
        if (order.Count < LongestOrder)
            order.Add(foe == leader ? foe.ins.atkSkillObj.nextKey : $"{foe.foeConfig.id} {foe.ins.atkSkillObj.nextKey}");
    }

    /// <summary>Everything that one state of a kind has brought.</summary>
    private sealed class Act
    {
        private readonly OrderedDictionary<string, (int Count, int Left, double Gaps)> seen = [];

        public int Times { get; set; }

        public double Seconds { get; set; }

        /// <summary>The sum of the distances from the hero, over the seconds.</summary>
        public double Gaps { get; set; }

        public double Hidden { get; set; }

        /// <summary>The seconds for which it turned its back on the hero.</summary>
        public double Averted { get; set; }

        /// <summary>The seconds in which nobody could strike it.</summary>
        public double Safe { get; set; }

        /// <summary>The seconds in which no blow could throw it.</summary>
        public double Steady { get; set; }

        /// <summary>The greatest distance from its shadow.</summary>
        public float Height { get; set; }

        public int Hits { get; set; }

        public double Damage { get; set; }

        /// <param name="side">Its distance to the right of the hero.</param>
        public void See(string thing, float? side = null)
        {
            var (count, left, gaps) = seen.GetValueOrDefault(thing);
            seen[thing] = (count + 1, left + (side < 0 ? 1 : 0), gaps + Math.Abs(side ?? double.NaN));
        }

        public override string ToString()
        {
            var told = new List<string> { Invariant($"{Times} times in {Seconds:0} s, {Gaps / Seconds:0.0} away") };
            if (Hits > 0)
                told.Add(Invariant($"{Hits} hits of {Damage / Hits:0.0} attacks"));
            if (Hidden >= 0.5)
                told.Add(Invariant($"{Hidden:0} s unseen"));
            if (Averted >= 0.5)
                told.Add(Invariant($"{Averted:0} s with its back to him"));
            if (Safe >= 0.5)
                told.Add(Invariant($"{Safe:0} s out of reach"));
            if (Steady >= 0.5)
                told.Add(Invariant($"{Steady:0} s steady"));
            if (Height >= 0.5)
                told.Add(Invariant($"{Height:0} high"));
            told.AddRange(seen.Select(static one => one.Key + (one.Value.Count > 1 ? $" x{one.Value.Count}" : "") + Place(one.Value)));
            return string.Join(", ", told);
        }

        private static string Place((int Count, int Left, double Gaps) seen) => double.IsNaN(seen.Gaps) ? ""
            : Invariant($" at {seen.Gaps / seen.Count:0}") + (seen.Left > 0 ? $", {seen.Left} left" : "");
    }
}
