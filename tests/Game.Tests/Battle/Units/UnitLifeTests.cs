/*
 * Follows units from entering the battle to leaving it: the steps of a frame, pauses, reuse,
 * failures and clean-up. Witness writes each step it goes through into Seen, and its OnUpdate lets
 * a test act or throw in the middle of a frame. Deleting happens in two stages, where deleteDirty
 * only marks a unit and the end of a frame removes it. Tests therefore run at least one frame
 * between marking a unit and looking for it.
 */
namespace Game.Tests.Battle;

public sealed class UnitLifeTests : BattleTest
{
    public UnitLifeTests() => SetUpField();

    [Fact]
    public void A_marked_unit_finishes_its_frame_and_is_gone()
    {
        var first = Enter<Witness>();
        var second = Enter<Witness>();
        Assert.Equal((1, 2), (first.id, second.id));
        Assert.Equal([first, second], Units.activeEnemies());

        first.OnUpdate = second.deleteDirty;
        // Emptied so that only the steps of the coming frame are compared.
        first.Seen.Clear();
        second.Seen.Clear();
        Frames(1);
        Assert.Equal(["fix", "update", "mid", "late"], first.Seen);
        Assert.Equal(["fix", "mid", "late", "push"], second.Seen); // marked by the first before its own turn
        Assert.Equal([first], Units.enemies);
        Assert.False(second.nodeExist);

        // Marks the units without removing them: the first is inactive but still listed.
        // deleteUnits empties the list at once, without waiting for a frame.
        Units.deleteUnitsByDirty(UnitGroup.Foe);
        Assert.Equal((1, false), (Units.enemies.Length, first.activeSelf));
        Units.deleteUnits(UnitGroup.Foe);
        Assert.Empty(Units.enemies);
    }

    [Fact]
    public void Pauses_add_up_and_end_when_the_unit_leaves()
    {
        var unit = Enter<Witness>();
        unit.pause();
        unit.pause();
        // Two pauses need two resumes, so the unit is still paused. It then skips its fix and
        // update steps, while mid and late go on.
        unit.resume();
        unit.Seen.Clear();
        Frames(1);
        Assert.Equal(["mid", "late"], unit.Seen);
        Assert.False(unit.assailable);

        // A pause of the whole game that begins and ends must not use up the unit's own remaining
        // pause.
        Main.increasePauseCount();
        Main.decreasePauseCount();
        Assert.True(unit.paused);

        unit.timeScaleRate = 3;
        // Leaving and coming back drops the open pause and the changed time rate, so the next life
        // starts at normal speed.
        unit.push();
        unit.pop(null);
        Assert.Equal((false, 1, 1), (unit.paused, unit.timeScale, unit.timeScaleRate));
    }

    [Fact]
    public void Who_comes_during_a_pause_can_be_paused_again_after_it()
    {
        // The unit enters while the game is paused and has to take over that pause, so that the
        // end of it brings the unit's count exactly to 0. Otherwise its own pause afterwards would
        // not work.
        Main.increasePauseCount();
        var unit = Enter<Witness>();
        Assert.True(unit.paused);
        Main.decreasePauseCount();
        Assert.False(unit.paused);
        unit.pause();
        Assert.True(unit.paused);
    }

    [Fact]
    public void Units_of_a_reusable_kind_come_back_from_their_stack()
    {
        // count tells how many units are in use, and the inner stack holds those waiting. Entering
        // gives 1 in use; a frame after deleteDirty it is 0 in use and 1 waiting.
        var stack = Units.unitStacks[UnitGroup.Foe];
        var unit = Enter<Reusable>();
        Assert.Equal(1, stack.count);
        unit.deleteDirty();
        Frames(1);
        Assert.Equal((0, 1, false), (stack.count, stack.stack.Count, unit.enable));
        Assert.Empty(Units.activeEnemies());

        // The same object comes back under a new id, 2, so an id stands for one life and not for
        // the object.
        Assert.Same(unit, Units.createUnitByStack(UnitGroup.Foe, null));
        Assert.Equal((2, 1, 0), (unit.id, stack.count, stack.stack.Count));

        unit.push();
        Units.deleteUnits(UnitGroup.Foe); // a deleted one must not be handed out again
        Assert.Equal((0, 0), (stack.count, stack.stack.Count));
    }

    [Fact]
    public void Who_fails_leaves_the_battle_with_one_line()
    {
        var faulty = Enter<Witness>();
        var other = Enter<Witness>();
        // Throws in each update it gets. The unit is taken out after its failure, so three frames
        // leave one error, and the other unit stays.
        faulty.OnUpdate = () => throw new InvalidOperationException("broken");
        Frames(3);
        Assert.Equal([other], Units.enemies);
        ExpectError("broken");

        var hero = Enter<Witness>(UnitGroup.Hero); // there is no battle without him
        // Shares the delegate of the first unit, so the same fault occurs again. The hero stays in
        // the list although he fails in every frame.
        hero.OnUpdate = faulty.OnUpdate;
        Frames(3);
        Assert.Equal([hero], Units.heroes);
        Assert.Empty(Errors); // the same fault is told once
    }

    [Fact]
    public void Units_leave_nothing_behind()
    {
        // A first unit comes and goes before the count, so that things made once do not look like
        // leftovers.
        Enter<Witness>();
        Units.deleteUnits(UnitGroup.Foe);
        Frames(1);
        var before = Living.Count();

        for (var i = 0; i < 3; i++)
            Enter<Witness>().deleteDirty();
        // The exception passes through to the caller, and what had been built of the unit by then
        // must still disappear.
        Assert.Throws<FormatException>(() => Enter<Stillborn>());
        Frames(2);
        Assert.Equal(before, Living.Count());
    }

    [Fact]
    public void The_field_can_go_at_any_time()
    {
        Enter<Witness>();
        // The unit is still active here, and the frame that follows must run without its field.
        Main.destroyBattleScene();
        Frames(1);
        Assert.Null(SceneObject.Find("BattleScene"));
    }

    /// <summary>A unit that records the steps of its life.</summary>
    public class Witness : Unit
    {
        public List<string> Seen { get; private set; } = [];

        public Action? OnUpdate { get; set; }

        public override void midUpdate(float dt) => Seen.Add("mid");

        public override void lateUpdate(float dt) => Seen.Add("late");

        protected override void awake()
        {
            base.awake();
            // Each awake begins a new list, so a reference to Seen taken earlier would keep the
            // old steps.
            Seen = [];
        }

        protected override void enableUpdate(float dt)
        {
            Seen.Add("update");
            OnUpdate?.Invoke();
        }

        protected override void enableFixUpdate(float dt) => Seen.Add("fix");

        protected override void pushExtraParts(bool dispose)
        {
            // Noted before the base call, so the step is recorded even if the clean-up throws.
            Seen.Add("push");
            base.pushExtraParts(dispose);
        }
    }

    public sealed class Reusable : Unit
    {
        public override bool supportStack => true;
    }

    public sealed class Stillborn : Unit
    {
        /// <summary>
        /// Fails while the unit is being entered, which leaves it half built.
        /// </summary>
        protected override void popFixture() => throw new FormatException();
    }
}
