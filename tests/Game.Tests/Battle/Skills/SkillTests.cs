/*
 * Checks how a SkillManager starts, orders, updates, interrupts and removes skills. Song, Dance
 * and Roar are small skills that the manager makes by class name; a Song writes each call into the
 * shared list Seen and can be told to throw in a chosen method. Frame runs update and midUpdate
 * with one second each, so a skill's seconds are also its frames. The tests read Seen, the tags
 * and the states of the skills afterwards.
 */
namespace Game.Tests.Battle;

public sealed class SkillTests : GameTest
{
    /// <summary>
    /// Static because the manager creates the skills itself and they have no reference to the test.
    /// The constructor clears it, since it outlives each test.
    /// </summary>
    private static readonly List<string> Seen = [];

    private readonly SkillManager skills;

    public SkillTests()
    {
        // The manager is given only names, so the classes nested here have to be registered before
        // a skill is started.
        ClassNames.Add<Song>();
        ClassNames.Add<Dance>();
        ClassNames.Add<Roar>();
        Seen.Clear();
        skills = new SkillManager(new Dictionary<string, SkillConfigObject>
        {
            [nameof(Roar)] = new(JsonParse.DeserializeObject("""{"canInterrupt":["Song"],"canPause":["Dance"],"canPreventBy":["Roar"]}""")),
        })
        { unit = new Unit() };
    }

    [Fact]
    public void Skills_are_told_everything_in_their_order()
    {
        Start<Song>("late", order: 2);
        Start<Song>("first");
        Start<Song>("second");
        skills.cure(1);
        // "late" was started first but has order 2. Skills of equal order keep the order of their
        // start.
        Assert.Equal(["first cure", "second cure", "late cure"], Seen);

        skills.getSkillByTag("first")!.pause(); // its own affair
        Seen.Clear();
        Frame();
        // A pause set on the skill itself does not keep the manager from updating it, so "first"
        // is still there.
        Assert.Equal(["first update", "second update", "late update"], Seen);
    }

    [Fact]
    public void A_skill_ends_with_the_frame_in_which_it_is_done()
    {
        var song = Start<Song>("song", seconds: 1.5f);
        Frame();
        Assert.Equal((1, SkillState.Stay), (skills.numberOfRunningSkills, song.state));
        Frame();
        // The second frame brings it to 2 of 1.5 seconds, and it is removed within that same
        // frame. With 0 seconds the skill below does not even need a frame.
        Assert.Equal((0, SkillState.Remove, true), (skills.numberOfRunningSkills, song.state, song.stopped));
        Start<Song>("over at once", seconds: 0);
        Assert.Equal(0, skills.numberOfRunningSkills);
    }

    [Fact]
    public void What_skills_ask_for_in_their_frame_waits_until_all_had_it()
    {
        var victim = Start<Song>("victim");
        Song? born = null;
        Song? stillborn = null;
        Start<Song>("active").OnUpdate = () =>
        {
            skills.removeSkillByTag("victim");
            // The closure runs in each update, and the assignments make sure that only one skill
            // of each kind is born.
            born ??= Start<Song>("born");
            stillborn ??= Start<Song>("stillborn");
            skills.removeSkillBySkill(stillborn);
        };

        skills.update(1);
        // update only collects the wishes and midUpdate carries them out, so the skills being
        // looped over don't change underneath.
        Assert.Equal((false, false), (victim.stopped, born!.started));
        skills.midUpdate(1);
        // Asked for and taken back in the same frame, the stillborn skill is never started. The
        // active and the born one remain.
        Assert.Equal((true, true, false), (victim.stopped, born.started, stillborn!.started));
        Assert.Equal(2, skills.numberOfRunningSkills);
    }

    [Fact]
    public void A_roar_ends_songs_and_pauses_dances_but_not_a_second_roar()
    {
        var song = Start<Song>("song");
        var dance = Start<Dance>("dance");
        Frame();
        var roar = Start<Roar>("roar");
        Assert.Equal((true, true, true), (song.stopped, dance.paused, roar.started));
        // A Roar holds off others only once a frame has passed, so a second one in the same frame
        // still starts. Dance and both Roars make the three at the end.
        Assert.True(Start<Roar>("at the same time").started);
        Frame();
        Assert.False(Start<Roar>("too late").started);
        Assert.Equal(3, skills.numberOfRunningSkills);
    }

    [Fact]
    public void A_running_skill_begins_anew_instead_of_a_second_one()
    {
        var song = Start<Song>("song");
        Frame();
        // With needReset the running object is kept, its time begins at 0 and it takes over the
        // new parameters.
        Assert.Same(song, skills.triggerSkillInterval(nameof(Song), "song", needReset: true, Loud));
        Assert.Equal((0, Loud), (song.elapsed, song.currentConfig));

        // With needRemove instead, the running skill is stopped and a new object takes its tag.
        var other = skills.triggerSkillInterval(nameof(Song), "song", needReset: false, Loud, needRemove: true);
        Assert.Equal((true, 1), (song.stopped, skills.numberOfRunningSkills));
        Assert.NotSame(song, other);
    }

    [Fact]
    public void Skills_go_by_tag_unless_they_may_not_be_removed_alone()
    {
        foreach (var tag in new[] { "book1", "book2", "buff1", "fixed" })
            Start<Song>(tag);
        // Protects it from removal by its single tag, but not from removal by a set of tags, as
        // the last step shows.
        skills.getSkillByTag("fixed")!.canRemove = false;
        skills.removeSkillByPrefix("book");
        skills.removeSkillByTag("fixed");
        Assert.Equal(["buff1", "fixed"], Tags());
        skills.removeSkillsExceptTag("fixed");
        Assert.Equal(["fixed"], Tags());
        skills.removeSkillsByTags(new HashSet<string> { "fixed" });
        Assert.Empty(Tags());
    }

    [Fact]
    public void Nothing_runs_on_after_the_unit_has_gone()
    {
        var song = Start<Song>("song");
        Frame();
        var justStarted = Start<Song>("just started");
        // Song stops the manager from within its own update. The skill behind it is stopped
        // without having been updated, so Seen holds only the song's two frames.
        song.OnUpdate = () => skills.stop(true);
        Frame();
        Assert.Equal((true, true), (song.stopped, justStarted.stopped));
        Assert.Equal(["song update", "song update"], Seen);
        Assert.False(Start<Song>("too late").started);
    }

    [Theory]
    [InlineData("startWithUnit")]
    [InlineData("update")]
    [InlineData("cure")]
    [InlineData("isDone")]
    [InlineData("stop")]
    public void A_skill_that_throws_ends_with_one_line_and_the_others_go_on(string where)
    {
        // Made by hand and added with addSkill, because Fault can only be set while the object is
        // created.
        var broken = new Song { Fault = where };
        broken.initialize(null);
        // Set after initialize, which overwrites it. 2.5 seconds end in the third frame, so the
        // loop also reaches a fault in stop.
        broken.duration = 2.5f;
        skills.addSkill(broken);
        Start<Song>("healthy");
        for (var i = 0; i < 3; i++)
        {
            Frame();
            skills.cure(1);
        }

        Assert.Equal((true, SkillState.Remove), (broken.stopped, broken.state));
        Assert.Equal(["healthy"], Tags());
        // Three updates and three cures: the healthy skill misses nothing in the frame of the
        // fault.
        Assert.Equal(6, Seen.Count(line => line.StartsWith("healthy")));
        // The log names the skill, the message and the place in the source, and only once, even
        // though the loop goes on.
        Assert.Matches(@"^skill Song: .*out of tune.* \(SkillTests\.cs:\d+\)$", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_skill_that_cannot_be_made_is_told_and_left_out()
    {
        Assert.Null(skills.triggerSkillInterval("Hum", "hum", null));
        Assert.Null(skills.triggerSkillInterval(nameof(NSObject), "hum", null));
        // A real skill class, which cannot be set up without parameters. The two before it fail by
        // an unregistered name and by a class that is not a skill.
        Assert.Null(skills.triggerSkillInterval(nameof(UnitHurtSkill), "spark", null));
        Assert.Equal(["实例化Hum时出错", "实例化NSObject时出错", "实例化UnitHurtSkill时出错"], TakeErrors().Select(line => line.Split(':')[0]));
        Assert.Equal(0, skills.numberOfRunningSkills);
    }

    [Fact]
    public void A_frame_of_many_skills_leaves_no_garbage()
    {
        // Dance is used because its See does nothing, while the text that a Song writes would
        // itself be garbage.
        for (var i = 0; i < 100; i++)
            Start<Dance>("dance" + i);
        // The first round lets lists grow and code compile, so that only the steady state is
        // measured. Each round takes 100 of the skills' 1000 seconds, so none ends meanwhile.
        Play();
        Assert.Equal(0, Living.BytesAskedBy(Play));

        void Play()
        {
            for (var i = 0; i < 100; i++)
            {
                Frame();
                skills.fixedUpdate(0.02f);
                skills.cure(1);
                skills.triggerNegative(null!);
            }
        }
    }

    /// <summary>
    /// One dictionary for the whole class, so that the test can recognise it by reference as the
    /// skill's current configuration.
    /// </summary>
    private static Dictionary<string, object?> Loud { get; } = new() { ["seconds"] = 9 };

    /// <summary>
    /// The 1000 seconds keep a skill running for a whole test unless the test gives less.
    /// </summary>
    private T Start<T>(string tag, int order = 0, float seconds = 1000) where T : Song
    {
        var parameters = new Dictionary<string, object?> { ["seconds"] = seconds };
        return (T)skills.triggerSkillInterval(typeof(T).Name, tag, needReset: false, parameters, order)!;
    }

    private void Frame()
    {
        skills.update(1);
        skills.midUpdate(1);
    }

    private IEnumerable<string> Tags() => skills.getAllSkills(true).Select(skill => skill.tag);

    public class Song : SkillInterval
    {
        public Action? OnUpdate { get; set; }

        public string? Fault { get; init; }

        public override void initialize(Dictionary<string, object?>? parameters)
        {
            base.initialize(parameters);
            // Also works with null parameters, as the test with the broken song needs.
            duration = parameters.floatValue("seconds");
        }

        public override void startWithUnit(Unit unit)
        {
            // The base runs first, so a fault here hits a skill that has already been started.
            base.startWithUnit(unit);
            Fail("startWithUnit");
        }

        public override bool isDone()
        {
            Fail("isDone");
            return base.isDone();
        }

        public override void update(float dt)
        {
            base.update(dt);
            See("update");
            OnUpdate?.Invoke();
        }

        public override void cure(double count) => See("cure");

        public override void stop(bool dispose)
        {
            // Throws before the base can mark the skill as stopped, so the manager has to see to
            // that itself.
            Fail("stop");
            base.stop(dispose);
        }

        protected virtual void See(string what)
        {
            // Comes before the entry, so a call that throws leaves no line in Seen.
            Fail(what);
            Seen.Add($"{tag} {what}");
        }

        private void Fail(string where)
        {
            if (where == Fault)
                throw new InvalidOperationException("out of tune");
        }
    }

    public sealed class Roar : Song;

    public sealed class Dance : Song
    {
        protected override void See(string what) { }
    }
}
