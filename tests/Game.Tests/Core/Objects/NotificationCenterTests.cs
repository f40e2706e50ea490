/*
 * Checks the center that passes named messages from posters to registered handlers. Handlers are
 * kept by name and by target, and can be taken back singly, by target or by name. Each test
 * registers handlers that write to the heard list, posts, and compares what was written and in
 * which order. The Hear and Post helpers at the end serve that pattern. Nested posts, changes
 * during a post, exceptions and allocations are covered as well.
 */
namespace Game.Tests.Core;

public class NotificationCenterTests
{
    private readonly NotificationCenter center = new();
    private readonly List<string> heard = [];

    [Fact]
    public void Handlers_hear_what_was_posted_in_the_order_of_registering()
    {
        var (guide, window) = (new object(), new object());
        center.Register("open", guide, Hear("guide"));
        center.Register("open", window, message => heard.Add($"{message.Message} {message.Source} {message.UserInfo}"));
        center.Register("open", guide, Hear("guide again"));
        center.Register("close", guide, Hear("never"));

        center.Post("open", "shop", 7);
        center.Post("nobody listens", null, null);

        // Handlers run grouped by target, with targets in the order they first registered. So the
        // guide's second handler comes before the window's, though it was registered later.
        Assert.Equal(["guide", "guide again", "open shop 7"], heard);
    }

    [Fact]
    public void A_post_reaches_those_who_were_registered_when_it_began()
    {
        var (first, second, late) = (new object(), new object(), new object());
        // Declared before it is assigned, because the handler has to name itself to be removed.
        NotificationDelegate once = null!;
        once = _ =>
        {
            heard.Add("first");
            center.RemoveRegister("news", first, once);
            center.RemoveRegister(second);
            center.Register("news", late, Hear("late"));
            // A post from within a handler runs at once, so "inner" is heard before the outer post
            // goes on to the second handler.
            center.Post("inner", null, null);
        };
        center.Register("news", first, once);
        center.Register("news", second, message => heard.Add("second " + message.Message));
        center.Register("inner", late, Hear("inner"));

        center.Post("news", null, null);
        center.Post("news", null, null);

        // The first post still reaches the second handler, removed meanwhile, but not the late
        // one. The second post finds just the late one.
        Assert.Equal(["first", "inner", "second news", "late"], heard);
    }

    [Fact]
    public void Registrations_are_taken_back_singly_by_target_or_by_name()
    {
        var (a, b) = (new object(), new object());
        var twice = Hear("a");
        center.Register("news", a, twice);
        center.Register("news", a, twice);
        center.Register("news", b, Hear("b"));

        // The same handler registered twice counts twice, and one removal takes one away, so "a"
        // is still heard once.
        Assert.True(center.RemoveRegister("news", a, twice));
        // True means that the target is registered under this name, even if the handler itself is
        // unknown.
        Assert.True(center.RemoveRegister("news", a, Hear("unknown")));
        Assert.False(center.RemoveRegister("news", new object(), twice));
        Assert.Equal(["a", "b"], Post());

        // Without a handler, all of the target's handlers for this name go. Without a target as
        // well, the whole name goes.
        Assert.True(center.RemoveRegister("news", b, null));
        Assert.False(center.RemoveRegister("news", b, null));
        Assert.Equal(["a"], Post());

        Assert.True(center.RemoveRegister("news", null, null));
        Assert.False(center.RemoveRegister("news", null, null));
        Assert.Empty(Post());
        Assert.False(center.RemoveRegister(null));
    }

    [Fact]
    public void A_name_posted_once_only_is_spent_even_when_nobody_heard_it()
    {
        // A limited post uses up its name even with no listener, so the one after registering is
        // dropped too. Posts without the limit still go through.
        center.Post("guide", null, null, limit: true);
        center.Register("guide", this, Hear("guide"));
        center.Post("guide", null, null, limit: true);
        Assert.Empty(heard);

        center.Post("guide", null, null);
        // Clear makes spent names usable again but leaves the handlers registered, which is why
        // the next limited post is heard.
        center.Clear();
        center.Post("guide", null, null, limit: true);
        center.Post("guide", null, null, limit: true);
        Assert.Equal(["guide", "guide"], heard);
    }

    [Fact]
    public async Task A_failing_handler_ends_its_post_and_nothing_else()
    {
        center.Register("news", this, _ => throw new TimeoutException());
        center.Register("news", this, Hear("skipped"));
        Assert.Throws<TimeoutException>(() => center.Post("news", null, null));

        center.RemoveRegister(this);
        // Posted from another thread, since the same thread could re-enter a lock it still held.
        // The time limit turns a stuck lock into a failure, not an endless wait.
        await Task.Run(() => center.Post("news", null, null)).WaitAsync(TimeSpan.FromMinutes(1)); // the lock is free
        Assert.Empty(heard);
    }

    [Fact]
    public void Posting_allocates_nothing()
    {
        for (var i = 0; i < 100; i++)
            center.Register("news", new object(), _ => { });
        // Runs once beforehand, so that what the first post sets up is not counted.
        Post();
        Assert.Equal(0, Living.BytesAskedBy(Post));

        void Post() => center.Post("news", this, null);
    }

    [Fact]
    public void Nameless_news_is_refused()
    {
        Assert.Equal("name", Assert.ThrowsAny<ArgumentException>(() => center.Post("", null, null)).ParamName);
        Assert.Equal("name", Assert.ThrowsAny<ArgumentException>(() => center.Register(null!, null!, null!)).ParamName);
        // The checks run in the order name, action, target: with both of the latter missing, the
        // action is reported.
        Assert.Equal("action", Assert.ThrowsAny<ArgumentException>(() => center.Register("a", null!, null!)).ParamName);
        Assert.Equal("target", Assert.ThrowsAny<ArgumentException>(() => center.Register("a", null!, _ => { })).ParamName);
    }

    /// <summary>
    /// Each call makes a new delegate, so a handler to be removed later must be kept in a variable.
    /// </summary>
    private NotificationDelegate Hear(string what) => _ => heard.Add(what);

    private string[] Post()
    {
        heard.Clear();
        center.Post("news", null, null);
        return [.. heard];
    }
}
