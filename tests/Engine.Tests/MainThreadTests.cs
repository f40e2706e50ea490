/*
 * Finishes two awaited tasks in the opposite order to their Await calls and checks that the next
 * frame still delivers the results in the order of those calls.
 */
namespace Engine.Tests;

public sealed class MainThreadTests : EngineTest
{
    [Fact]
    public void Results_come_in_the_order_in_which_their_work_was_begun()
    {
        var (slow, fast) = (new TaskCompletionSource<string?>(), new TaskCompletionSource<string?>());
        var came = new List<string?>();
        MainThread.Await(slow.Task).WhenDone(came.Add);
        MainThread.Await(fast.Task).WhenDone(came.Add);
        fast.SetResult("fast");
        slow.SetResult("slow");

        Frames(1);

        Assert.Equal(["slow", "fast"], came);
    }
}
