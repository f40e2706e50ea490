/*
 * Checks the two kinds of single services: plain objects and components living in the scene. Both
 * are made on first use of Instance. The scene kind also has to cope with copies in the scene and
 * with the end of the game.
 */
namespace Game.Tests.Core;

public sealed class SingletonTests : GameTest
{
    [Fact]
    public void A_plain_service_is_made_once()
    {
        var lines = 0;
        Action<LogLevel, string> listen = (_, line) => lines += line == "init " + typeof(Purse).FullName ? 1 : 0;
        // Listens before Instance is first read, as the line is written just once, when the
        // service is made.
        Log.Written += listen;
        Assert.Same(Purse.Instance, Purse.Instance);
        Log.Written -= listen;
        Assert.Equal((1, 1), (Purse.Instance.Inits, lines));
    }

    [Fact]
    public void A_service_in_the_scene_is_made_once_and_outlives_the_scene()
    {
        var radio = Radio.Instance;
        Assert.Equal(nameof(Radio), radio.Owner.Name);
        Assert.True(radio.Owner.Persistent);

        var second = new SceneObject("second").Add<Radio>();
        // The surplus copy is checked after a frame has run, and the first one stays in charge.
        GameLoop.Frame(Time.FixedStep);
        Assert.True(second.Destroyed);
        Assert.Same(radio, Radio.Instance);
    }

    [Fact]
    public void One_that_the_scene_brings_along_is_taken()
    {
        var radio = new SceneObject("radio").Add<Radio>();
        // No new object is made if the scene already holds one.
        Assert.Same(radio, Radio.Instance);
    }

    [Fact]
    public void Nobody_gets_a_service_after_the_end()
    {
        // Creates the service before the end, so the null below shows that even an existing one is
        // no longer handed out.
        _ = Radio.Instance;
        GameLoop.Quit();
        Assert.Null(Radio.Instance);
        Assert.Null(Television.Instance); // not even one that nobody had used before
        GameLoop.Reset();
        Assert.NotNull(Radio.Instance);
    }

    private sealed class Purse : SingletonData<Purse>
    {
        public int Inits { get; private set; }

        protected override void OnInit() => Inits++;
    }

    private sealed class Radio : Singleton<Radio>;

    private sealed class Television : Singleton<Television>;
}
