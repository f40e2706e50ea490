/*
 * Checks that a component's Scope takes back the subscriptions and timers that were made through
 * it, and leaves those of others alone. The tests subscribe to a small Bell, ring it, let time
 * pass, and compare the shared counter heard with a sum whose digits tell which handlers ran.
 * Scopes end here by renewal, by disposal of the owner, by the end of the main screen, or because
 * a list row is filled again.
 */
using CommonUI;

namespace Game.Tests.UI;

public sealed class ScopeTests : GameTest
{
    private readonly Bell bell = new();
    private readonly UIComponent owner = new();
    private int heard;

    public ScopeTests() => EnterBareScreen();

    [Theory]
    [InlineData("reload")]
    [InlineData("dispose")]
    [InlineData("the main screen ends")]
    public void Everything_is_taken_back_and_other_listeners_stay(string how)
    {
        var others = 0;
        bell.Rung += () => others++;
        owner.Scope.Renew(Main);
        owner.Scope.Listen(bell, it =>
        {
            it.Rung += () => heard++;
            it.Struck += times => heard += times;
        });
        owner.Scope.Fresh("part").Hear("news", _ => heard++);
        owner.Scope.EverySecond(() => heard += 100);
        // Falls due after two seconds, which is in the second round of Everything. A timer that
        // survived the end of the scope would add 1000 there.
        owner.Scope.After(2, () => heard += 1000);
        bell.Rung += () => others++;
        Everything();
        // Rung, Struck and the news add 1 each, and EverySecond runs twice within 1.5 seconds: 3 +
        // 2 * 100 = 203. The two listeners in others were added before and after those of the
        // scope, so both sides of the list are checked.
        Assert.Equal((203, 2), (heard, others));

        if (how == "reload")
            owner.Scope.Renew(Main);
        else if (how == "dispose")
            owner.Dispose();
        else
            Main.stop();
        Everything();
        Assert.Equal((203, 4), (heard, others));

        void Everything()
        {
            bell.Ring();
            NotificationCenter.Default.Post("news", null, null);
            Play(1.5);
        }
    }

    [Fact]
    public void Two_scopes_may_hold_the_same_method_and_a_late_answer_subscribes_nothing()
    {
        // Asking for "one" again replaces the first scope of that key, so the three rounds leave
        // two handlers and a ring counts 2. Dropping "two" leaves one, which makes 3.
        foreach (var key in (string[])["one", "one", "two"])
            owner.Scope.Fresh(key).Listen(bell, it => it.Rung += Hear);
        bell.Ring();
        Assert.Equal(2, heard);
        owner.Scope.Drop("two");
        bell.Ring();
        Assert.Equal(3, heard);

        owner.Dispose();
        owner.Scope.Listen(bell, it => it.Rung += Hear);
        owner.Scope.EverySecond(Hear);
        bell.Ring();
        Play(1.5);
        Assert.Equal(3, heard);
    }

    /// <summary>
    /// The lambda ignores the source that it is given and subscribes to another bell, which Listen
    /// answers with an exception.
    /// </summary>
    [Fact]
    public void Listening_past_the_source_is_refused() =>
        Assert.Throws<InvalidOperationException>(() => owner.Scope.Listen(new Bell(), _ => bell.Rung += Hear));

    [Fact]
    public void A_row_listens_only_for_the_item_that_it_shows()
    {
        var list = RewardStateNode.CreateInstance()!.list;
        Fill(1, 10, 100);
        // The second fill must end what the rows heard for 1, 10 and 100. If the row for 1 kept
        // its old handler, the ring would give 1001 instead of 1000.
        Fill(1000);
        bell.Ring();
        Assert.Equal((1, 1000), (list.ItemCount, heard));

        void Fill(params int[] items) => list.Fill(items, (RewardStateCellNode row, int item) =>
            row.Scope.Listen(bell, it => it.Rung += () => heard += item));
    }

    [Fact]
    public void Bindings_show_the_state_at_once_and_after_each_change_of_their_own()
    {
        var unlock = Main.mainData.unlockSystemDataRoot.mailData;
        unlock.testLock();
        List<object> shown = [];
        owner.Scope.BindUnlock(unlock, isOpen => shown.Add(isOpen));
        owner.Scope.BindResource(Resource.Gem, () => shown.Add(Main.mainData.resourceCount(Resource.Gem)));
        unlock.unlock();
        Main.mainData.addResource(Resource.Gold, 3);
        Main.mainData.addResource(Resource.Gem, 5);
        // The first two values come from the binding itself, the others from the unlock and the
        // gems. The gold adds no entry, because the binding is for gems.
        Assert.Equal([false, 0.0, true, 5.0], shown);
    }

    private void Hear() => heard++;

    private class Metal
    {
        public event Action? Rung;

        public virtual void Ring() => Rung?.Invoke();
    }

    /// <summary>Has an event of its base class, and a plain callback list.</summary>
    private sealed class Bell : Metal
    {
        public Action<int>? Struck { get; set; }

        public override void Ring()
        {
            // C# lets an event be raised only inside the class that declares it, so Rung has to go
            // through the base method.
            base.Ring();
            Struck?.Invoke(1);
        }
    }
}
