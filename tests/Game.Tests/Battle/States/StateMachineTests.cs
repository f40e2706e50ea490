/*
 * Drives a StateMachine by hand through three small states and checks when changes take effect,
 * which ones are allowed, and what happens to states that fail or end. Begin loads Walk, Strike
 * and Faint by class name and enters "walk". Enter only notes a wish, which the next Update or
 * FixUpdate carries out, so most tests call Update before they look at Current. Walk writes its
 * life into Seen and can be told through Fault to throw, while Strike and Faint exist for their
 * rules about successors.
 */
namespace Game.Tests.Battle;

using State = Game.Battle.State;

public sealed class StateMachineTests : GameTest
{
    private readonly StateMachine machine = new() { unit = new Unit() };

    public StateMachineTests()
    {
        // Reload finds states by class name, so each must be registered before a test loads it.
        ClassNames.Add<Walk>();
        ClassNames.Add<Strike>();
        ClassNames.Add<Faint>();
    }

    private string? Current => machine.currentState?.stateType;

    [Fact]
    public void A_change_happens_with_the_next_frame_and_the_last_wish_counts()
    {
        Begin();
        var seen = new List<string?>();
        machine.changeStateEvent += state => seen.Add(state?.stateType);
        machine.Enter("strike");
        machine.Enter("faint");
        Assert.Equal("walk", Current);
        // Neither LateUpdate nor a paused Update carries out the pending change. FixUpdate does,
        // and so would an unpaused Update.
        machine.LateUpdate(1);
        machine.paused = true;
        machine.Update(1);
        Assert.Equal("walk", Current);
        machine.paused = false;
        machine.FixUpdate(1);
        Assert.Equal("faint", Current);

        machine.Enter("walk");
        machine.Enter("no such state"); // takes it back
        machine.Update(1);
        // Only the change that took place raised the event: "strike" was replaced while waiting,
        // and the last "walk" was withdrawn by the unknown name.
        Assert.Equal(["faint"], seen);
    }

    [Theory]
    [InlineData("walk", "strike", true)]
    [InlineData("walk", "faint", false)] // not among those that may follow
    [InlineData("walk", "no such state", false)]
    [InlineData("strike", "walk", false)] // among those that may not
    [InlineData("strike", "faint", true)]
    [InlineData("strike", "no such state", false)]
    [InlineData("faint", "walk", true)]
    [InlineData("faint", "no such state", true)]
    public void Each_state_says_what_may_follow(string from, string to, bool allowed)
    {
        Begin();
        // Enter is not bound by the rules of the current state, so it reaches "faint" although
        // Walk allows only "strike". CanEnterState and TryEnter do ask them.
        machine.Enter(from);
        Assert.Equal(allowed, machine.CanEnterState(to)); // asked of the one that is about to be entered
        machine.Update(1);
        Assert.Equal(allowed, machine.TryEnter(to));
    }

    [Fact]
    public void A_state_works_until_it_is_over_and_the_next_one_follows()
    {
        Begin();
        var walk = (Walk)machine.currentState!;
        // The base status is 0, so this runs the first update action and Steps becomes 1.
        machine.Update(1);
        Assert.Equal((UnitStateStatus.Prepare, 1), (walk.stateStatus, walk.Steps));
        // Moving from 0 to 1 runs the leave action of 0 with 1 as its argument, and the next
        // Update runs action 1, which ends the state.
        walk.baseStatus = 1;
        machine.Update(1);
        // A finished state remains current until the following Update brings in its nextStateType.
        Assert.Equal((true, "walk"), (walk.isStateOver, Current));
        machine.Update(1);
        Assert.Equal("strike", Current);
        // The closing "leave 0" comes from the exit, which puts the base status back from 1 to 0.
        Assert.Equal(["enter", "leave 1", "over", "leave 0"], walk.Seen);
    }

    [Theory]
    [InlineData("DidEnter")]
    [InlineData("Update")]
    [InlineData("WillExit")]
    public void A_state_that_throws_is_over_with_one_line(string where)
    {
        Begin();
        ((Walk)machine.currentState!).Fault = where;
        // Two rounds show that a state can fail again and still be told only once.
        for (var i = 0; i < 2; i++)
        {
            machine.Enter("walk");
            machine.Update(1);
            machine.cure(1); // a broken state hears nothing
            machine.Update(1);
            // A fault on entering or updating ends Walk, so "strike" follows. A fault on leaving
            // strikes the old visit, and the newly entered Walk carries on.
            Assert.Equal(where == "WillExit" ? "walk" : "strike", Current);
        }

        Assert.Matches("^state Walk: .*stumbled", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void States_that_cannot_be_made_are_told_and_left_out()
    {
        machine.Reload(["Fly", nameof(Skill), nameof(Strike)], "fly");
        machine.Begin();
        // Of three names only Strike gives a state, and the start name "fly" matches none, so the
        // machine begins without a current state.
        Assert.Equal((null, 1), (Current, machine.states.Count));
        Assert.Equal(3, TakeErrors().Count);
        machine.Update(1);
        machine.Enter("strike");
        // With no current state to leave, Enter takes effect at once, without an Update.
        Assert.Equal("strike", Current);
    }

    [Fact]
    public void The_states_end_with_the_unit_and_can_be_loaded_again()
    {
        Begin();
        var walk = (Walk)machine.currentState!;
        // push leaves the current state and keeps the loaded ones, so Begin works again without
        // Reload. End also disposes them, and afterwards the test gives the machine a unit before
        // loading anew.
        machine.push();
        Assert.Equal((null, 3), (Current, machine.states.Count));
        machine.Begin();
        machine.End();
        Assert.Equal(["enter", "leave 0", "gone", "enter", "leave 0", "gone", "disposed"], walk.Seen);
        machine.unit = new Unit();
        Begin();
        Assert.Equal("walk", Current);
    }

    [Fact]
    public void A_frame_leaves_no_garbage()
    {
        Begin();
        // A first round outside the measurement takes whatever is allocated only once.
        Play();
        Assert.Equal(0, Living.BytesAskedBy(Play));

        void Play()
        {
            for (var i = 0; i < 100; i++)
            {
                machine.FixUpdate(0.02f);
                machine.Update(0.02f);
                machine.LateUpdate(0.02f);
                machine.cure(1);
            }
        }
    }

    private void Begin()
    {
        machine.Reload([nameof(Walk), nameof(Strike), nameof(Faint)], "walk");
        machine.Begin();
    }

    public sealed class Walk : UnitBaseState
    {
        /// <summary>
        /// Init starts a new list, so each loading has its own record, while a second Begin without
        /// Reload adds to the same one.
        /// </summary>
        public List<string> Seen { get; private set; } = [];

        public int Steps { get; private set; }

        /// <summary>
        /// Name of the method that is to throw, or null for none.
        /// </summary>
        public string? Fault { get; set; }

        public override string stateType => "walk";

        public override string nextStateType => "strike";

        public override void Init(StateMachine machine)
        {
            base.Init(machine);
            Seen = [];
            validNextStates.Add("strike");
            updateActions[0] = _ => Steps++;
            updateActions[1] = _ => stateOver();
            leaveActions[1] = next => Seen.Add($"leave {next}");
            leaveActions[0] = next => Seen.Add($"leave {next}");
        }

        public override void DidEnter(State? previous)
        {
            base.DidEnter(previous);
            Seen.Add("enter");
            Fail("DidEnter");
        }

        public override void Update(float dt)
        {
            // Thrown before the base runs, so no update action takes place in a failing frame.
            Fail("Update");
            base.Update(dt);
        }

        public override void stateOver()
        {
            Seen.Add("over");
            base.stateOver();
        }

        public override void cure(double count)
        {
            // Throws only in the test that breaks Update. Were a broken state still called, this
            // other message would show up among the errors.
            if (Fault == "Update")
                throw new InvalidOperationException("heard something");
        }

        public override void WillExit(State? next, bool disposed)
        {
            // The base runs first, so the leave action is recorded before "gone".
            base.WillExit(next, disposed);
            if (disposed)
                Seen.Add("gone");
            Fail("WillExit");
        }

        public override void Dispose()
        {
            base.Dispose();
            Seen.Add("disposed");
        }

        private void Fail(string where)
        {
            if (Fault == where)
                throw new InvalidOperationException("stumbled");
        }
    }

    public sealed class Strike : UnitBaseState
    {
        public override string stateType => "strike";

        /// <summary>
        /// Everything known may follow except what unvalidNextStates names. An unknown state is
        /// refused all the same.
        /// </summary>
        public override CheckNextStateType checkNextStateType => CheckNextStateType.Unvalid;

        public override void Init(StateMachine machine)
        {
            base.Init(machine);
            unvalidNextStates.Add("walk");
        }
    }

    public sealed class Faint : UnitBaseState
    {
        public override string stateType => "faint";

        public override bool needStatusObject => false;

        /// <summary>
        /// Anything is allowed, and even an unknown name gets a yes.
        /// </summary>
        public override CheckNextStateType checkNextStateType => CheckNextStateType.True;
    }
}
