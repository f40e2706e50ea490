/*
 * Lets one kind of master fight the hero frame by frame and fails if one of its attacks never
 * comes, never ends, never hurts or hurts without notice. Watch subscribes to foes as they appear;
 * their state changes reach OnState, which closes the running Turn and opens a new one for an
 * attack. OnHeroHurt books hits on the Record behind the attacker's latest Turn. After the loop,
 * records and turns still open become fault texts, and only a bout without faults goes on to the
 * ledger. The handlers read the shared clock now, which the loop advances.
 */
namespace Game.Tests.Battle;

/// <summary>Fights every master for a minute. A new master is added automatically: see <see cref="Bouts"/>.</summary>
public sealed class MasterBoutTests : BoutTest
{
    private const double Minute = 60;

    /// <summary>
    /// The seconds of winding up, or of a shot's flight, that count as a warning for attacks without a danger mark.
    /// </summary>
    private const double FairTime = 0.4;

    /// <summary>
    /// Judged once, after the bout: a turn still open then may be at most this many seconds old.
    /// </summary>
    private const double LongestAttack = 25;

    /// <summary>
    /// Uses of one attack by foes of the same kind share a record, so their hits and ends add up.
    /// </summary>
    private readonly Dictionary<(int Kind, FoeAttackConfig Config), Record> records = [];
    /// <summary>
    /// Null until a foe's first attack. A finished turn stays until the next attack begins, so a
    /// late shot still finds its attack.
    /// </summary>
    private readonly Dictionary<Foe, Turn?> turns = [];
    private double now;

    [Theory]
    [MemberData(nameof(Bouts.Chosen), MemberType = typeof(Bouts))]
    public void Each_attack_comes_warns_hurts_and_ends(int kind)
    {
        Hero.hurtEvent += OnHeroHurt;
        var foe = Enter(kind, 5);
        var story = Follow(foe);
        var length = Minute + (foe.foeConfig.rage == null ? 0 : 15); // rage begins when the hero's minute is nearly over
        for (var frame = 1; now < length; frame++, now += FrameTime)
        {
            // Watching comes before the step, so that foes already present are subscribed before
            // their states change.
            Watch();
            Step();
            if (frame % 60 == 0)
                Provoke(foe);
        }

        var faults = AttacksOf(foe.foeConfig)
            .Where(attack => !records.ContainsKey((kind, foe.foeConfig.attackConfigs[attack.Stage][attack.Key])))
            .Select(attack => $"{kind} {attack.Key} of stage {attack.Stage} never comes")
            .Concat(records.Values.SelectMany(record => record.Faults()))
            .Concat(turns.Values.Where(turn => turn is { IsOver: false } && now - turn.Began > LongestAttack)
                .Select(turn => $"{turn!.Record.Name} hangs"));
        Assert.True(!faults.Any(), string.Join("; ", faults));

        var ledger = new Ledger("Game.Tests/Battle/Foes/Masters/attacks.txt");
        BringDown(foe, kind);
        ledger.Note($"{kind}", [.. story.Lines(), Looks(kind)]);
        ledger.Compare(isAll: false, runsAll: Bouts.AreAllChosen);
    }

    /// <summary>Hits foes who react to hits or to lost health once a second, down to a tenth of their health.</summary>
    private static void Provoke(Foe foe)
    {
        // With 1000 maximum health a hit asks for 20, and the hits stop once fewer than 100 are
        // left.
        if (foe.foeConfig is { convert: null, split: null, counter: null } || !foe.assailable
            || foe.healthIns.currentHealth < foe.healthIns.maxHealth * 0.1)
            return;

        var hit = new UnitHurtParameters
        {
            sourceUnit = Hero, targetUnit = foe, change = -foe.healthIns.maxHealth * 0.02, needSourceUnitRate = false,
        };
        hit.addHurtSource(UnitHurtSource.Normal);
        hit.hurt();
    }

    private void Watch()
    {
        foreach (var foe in Foes)
        {
            // TryAdd succeeds once per foe, which keeps the handlers from being added twice.
            if (Bouts.AllKinds.Contains(foe.foeConfig.id) && turns.TryAdd(foe, null))
            {
                foe.stateMachine.changeStateEvent += state => OnState(foe, state);
                foe.pushAction += _ => turns[foe]?.End(now);
                // The event tells of later changes only, so an attack already running when the foe
                // is found is opened by hand.
                OnState(foe, foe.currentState);
            }

            if (turns.GetValueOrDefault(foe) is not { } turn)
                continue;

            turn.WoundUp += foe.currentState is FoeAttack { status: FoeAttackStatus.Prepare } && !foe.isHidden ? FrameTime : 0;
            // Any danger mark on the field counts, whoever laid it, and the flag is not reset
            // within the turn.
            turn.WasMarked |= Fight.warningAreaObjs.Count > 0;
        }
    }

    private void OnState(Foe foe, Game.Battle.State? state)
    {
        turns[foe]?.End(now);
        if (state is not FoeBaseAttack attack)
            return;

        var key = (foe.foeConfig.id, foe.ins.atkSkillObj.attackConfig!);
        if (!records.TryGetValue(key, out var record))
            records[key] = record = new Record($"{key.id} {foe.ins.atkSkillObj.nextKey} ({attack.stateType})", attack.IsHarmful);
        turns[foe] = new Turn(record, now);
    }

    /// <summary>Counts a hit for the attack that its foe began last.</summary>
    private void OnHeroHurt(UnitHurtParameters hit)
    {
        if (hit.sourceUnit is not Foe foe || turns.GetValueOrDefault(foe) is not { } turn)
            return;

        // Time runs from the start of the attack, not from the shot's release: a shot that hits
        // 0.5 seconds in counts as announced.
        var flew = hit.currentUnit is Bullet and not MeleeBullet && now - turn.Began >= FairTime;
        turn.Record.Hits++;
        // An unmarked melee hit 0.2 seconds in is a surprise, while a shot at that moment adds to
        // Hits alone.
        if (turn.WasMarked || turn.WoundUp >= FairTime || flew)
            turn.Record.WarnedHits++;
        else if (now > turn.Began + FrameTime && hit.currentUnit is not Bullet or MeleeBullet) // a shot may be the last attack's
            turn.Record.Surprises++;
    }

    /// <summary>Everything that one attack of a data row has done.</summary>
    private sealed record Record(string Name, bool IsHarmful)
    {
        public int Ends { get; set; }

        public int Hits { get; set; }

        public int WarnedHits { get; set; }

        public int Surprises { get; set; }

        public IEnumerable<string> Faults()
        {
            if (Ends == 0)
                yield return $"{Name} never ends";
            // Three hits of which two were warned and one was a surprise still fail, and so do
            // hits that were neither, since WarnedHits stays 0.
            if (IsHarmful && Hits == 0)
                yield return $"{Name} never hurts";
            else if (IsHarmful && (Surprises > 0 || WarnedHits == 0))
                yield return $"{Name} hurts without a warning";
        }
    }

    /// <summary>One use of an attack.</summary>
    private sealed record Turn(Record Record, double Began)
    {
        public bool WasMarked { get; set; }

        public double WoundUp { get; set; }

        public bool IsOver { get; private set; }

        /// <summary>
        /// A push and a later state change may both end the same turn; the guard counts it once.
        /// </summary>
        public void End(double now)
        {
            if (IsOver)
                return;

            Record.Ends++;
            IsOver = true;
        }
    }
}
