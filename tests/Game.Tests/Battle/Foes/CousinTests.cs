/*
 * Plays a bout for each cousin that is sent on its own, until it has shown every state its
 * category names and has hurt or stunned the hero. Watch notes the states of all foes on the
 * field, helpers included, and Missing tells which are still owed. A second test interrupts the
 * lowering of a guard and expects it to happen later.
 */
namespace Game.Tests.Battle;

/// <summary>The cousins of the common foes show all their attacks to a hero who stands still and hardly hurts them.</summary>
public sealed class CousinTests : BoutTest
{
    /// <summary>Foes who only come with another one. They are tested in that one's fight.</summary>
    public static readonly int[] Called = [803, 904, 906, 1405, 1407, 1409, 1502, 1503, 1604, 2103, 2104, 2106];

    private readonly HashSet<Foe> watched = [];
    private readonly HashSet<(int Kind, string State)> seen = [];

    public static TheoryData<int> Sent() => [.. Bouts.Cousins.Except(Called)];

    [Theory]
    [MemberData(nameof(Sent))]
    public void It_shows_each_of_its_tricks_and_troubles_the_hero(int kind)
    {
        var troubled = false;
        Hero.hurtEvent += _ => troubled = true;
        Fight.unitBeginStunEvent += unit => troubled |= unit == Hero;
        var foe = Enter(kind, 4);
        var story = Follow(foe);
        // At 60 steps a second this plays at least 12 seconds, even if everything was seen sooner,
        // and gives up after 45.
        for (var frame = 1; frame < 45 * 60 && !(frame > 12 * 60 && troubled && !Missing().Any()); frame++)
        {
            Foes.ForEach(Watch);
            Step();
            // Two pokes a second at 2% of the maximum each: in the first 12 seconds they ask for
            // 24 * 2% = 48% of its health.
            if (frame % 30 == 0)
                Foes.FindAll(foe => foe.assailable).ForEach(Poke);
        }

        BringDown(foe, kind);
        var ledger = new Ledger("Game.Tests/Battle/Foes/cousins.txt");
        ledger.Note($"{kind}", [.. story.Lines(), Looks(kind)]);
        ledger.Compare(isAll: false);
        Assert.Empty(Missing());
        Assert.True(troubled || kind / 100 == FoeCharacter.Chest, "it never hurts or stuns"); // a box drops its bombs on its own way
    }

    [Theory]
    [InlineData(1402)]
    [InlineData(1403)]
    public void A_guard_is_lowered_later_when_a_blow_has_prevented_it_the_first_time(int kind)
    {
        Enter(kind, 1);
        var foe = Foes[0];
        StepUntil(() => foe.ins.stage == 2);
        foe.ins.addMoveCount(); // the gesture was chosen, but did not begin
        StepUntil(() => foe.ins.shieldType == FoeShieldType.None);

        // Fails after 3600 steps, a minute of the fight, where a plain loop would hang.
        void StepUntil(Func<bool> isSo)
        {
            for (var frame = 0; !isSo(); frame++)
            {
                Assert.True(frame < 60 * 60);
                Step();
            }
        }
    }

    private static void Poke(Foe foe)
    {
        var hit = new UnitHurtParameters
        {
            sourceUnit = Hero, targetUnit = foe, change = -foe.healthUnit.healthIns.maxHealth * 0.02, needSourceUnitRate = false,
        };
        hit.addHurtSource(UnitHurtSource.Normal);
        hit.hurt();
    }

    private void Watch(Foe foe)
    {
        // Add is true only once for a foe, so it gets a single handler. The event catches states
        // that begin and end between two calls.
        if (watched.Add(foe))
            foe.stateMachine.changeStateEvent += state => seen.Add((foe.foeConfig.id, state?.stateType ?? ""));
        // The state that was running before the handler was attached raises no event for it, so it
        // is noted here.
        seen.Add((foe.foeConfig.id, foe.currentState?.stateType ?? ""));
    }

    private IEnumerable<(int Kind, string State)> Missing() =>
        watched.SelectMany(foe => foe.foeConfig.basic.categoryConfig!.State.Values.Select(state => (foe.foeConfig.id, state))).Except(seen);
}
