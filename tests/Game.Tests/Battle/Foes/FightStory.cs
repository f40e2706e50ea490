using System.Globalization;
using EducationUI;

namespace Game.Tests.Battle;

/// <summary>
/// What the player sees of the foes in a fight, told for a <see cref="Ledger"/>: a line for each attack, move, pause or other state of a kind,
/// with all that was seen meanwhile. Call <see cref="Watch"/> after each frame.
/// </summary>
/// <param name="leader">The foe whose line has what belongs to nobody: shots, effects, marks on the ground.</param>
internal sealed class FightStory(BattleObject fight, Foe leader)
{
    private const double FrameTime = 1 / 60.0;

    private readonly OrderedDictionary<string, Act> acts = [];
    private readonly Dictionary<Foe, Act> playing = [];
    private readonly Dictionary<Foe, Act> struck = [];
    private readonly Dictionary<SkeletonAnimation, AnimationTrack> plays = [];
    private readonly HashSet<object> known = [];

    public IEnumerable<string> Lines() => acts.Select(static act => $"{act.Key}: {act.Value}");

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

        Look(fight.battleScene.container, main);
        foreach (var mark in fight.warningAreaObjs.Array)
        {
            if (known.Add(mark))
                main.See($"mark {FoeRangeType.Types.First(type => type.Value == mark.rangeType).Key} {mark.range:0.0}");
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
                struck[foe] = act;
        }

        act.Seconds += FrameTime;
        act.Gaps += Gap(foe.footCenter) * FrameTime;
        if (foe.isHidden)
            act.Hidden += FrameTime;
        else if (foe.isFaceRight != fight.hero.footCenter.X > foe.footCenter.X)
            act.Averted += FrameTime;
    }

    /// <summary>Notes each animation that has begun in this layer.</summary>
    private void Look(INode layer, Act main)
    {
        foreach (var node in layer.childrenArray)
        {
            if (!node.visible || node == fight.hero.node || node == fight.room?.node)
                continue;

            if (node is SkeletonAnimation { state: { Data: { } figure } state } shown && state.Track(0) is { } track)
                Note(shown, figure, track, main);
            Look(node, main);
        }
    }

    private void Note(SkeletonAnimation shown, SkeletonData figure, AnimationTrack track, Act main)
    {
        if (plays.GetValueOrDefault(shown) == track)
            return;

        plays[shown] = track;
        var owner = playing.FirstOrDefault(each => each.Key.sa == shown);
        if (owner.Key != null)
            owner.Value.See(track.Animation);
        else
            main.See($"{figure.Key} {track.Animation}", Gap(shown.getBonePosition(fight.battleScene, null)));
    }

    /// <summary>Everything that one state of a kind has brought.</summary>
    private sealed class Act
    {
        private readonly OrderedDictionary<string, (int Count, double Gaps)> seen = [];

        public int Times { get; set; }

        public double Seconds { get; set; }

        /// <summary>The sum of the distances from the hero, over the seconds.</summary>
        public double Gaps { get; set; }

        public double Hidden { get; set; }

        /// <summary>The seconds for which it turned its back on the hero.</summary>
        public double Averted { get; set; }

        public int Hits { get; set; }

        public double Damage { get; set; }

        public void See(string thing, float? gap = null)
        {
            var (count, gaps) = seen.GetValueOrDefault(thing);
            seen[thing] = (count + 1, gaps + (gap ?? double.NaN));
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
            told.AddRange(seen.Select(static one => one.Key + (one.Value.Count > 1 ? $" x{one.Value.Count}" : "")
                + (double.IsNaN(one.Value.Gaps) ? "" : Invariant($" at {one.Value.Gaps / one.Value.Count:0}"))));
            return string.Join(", ", told);
        }

        private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
    }
}
