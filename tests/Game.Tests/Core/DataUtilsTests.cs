/*
 * Checks the shared helper that pools lists and arrays, copies objects from prototypes and looks
 * up types, methods and contact handler names. The instance is a singleton, so the game loop is
 * reset both before and after each test to keep pooled things from passing between tests. The last
 * test looks at skill rules, which keep the names of other skills as hash codes.
 */
namespace Game.Tests.Core;

public sealed class DataUtilsTests : IDisposable
{
    private readonly DataUtils data;

    public DataUtilsTests()
    {
        GameLoop.Reset();
        data = DataUtils.Instance;
    }

    public void Dispose() => GameLoop.Reset();

    [Fact]
    public void Lists_and_arrays_come_back_empty_unless_asked_otherwise()
    {
        var skills = data.popSkill();
        skills.Add(new Skill());
        // Without recycling the list goes back with its contents, so the next pop returns the same
        // list with the skill still in it. The default push empties it.
        data.pushSkill(skills, recycle: false);
        Assert.Same(skills, data.popSkill());
        Assert.Equal(1, skills.Count);
        data.pushSkill(skills);
        Assert.Empty(data.popSkill());

        var verts = data.popSkeletonVerts();
        verts[3] = 5;
        data.pushSkeletonVerts(verts);
        Assert.Same(verts, data.popSkeletonVerts());
        // The array is reused, not replaced, so the 5 written to slot 3 has to be wiped on the
        // way.
        Assert.Equal(new float[8], verts);
    }

    [Fact]
    public void A_battle_begins_with_full_pools_and_leaves_none()
    {
        data.battlePrepare();
        var before = GC.GetAllocatedBytesForCurrentThread();
        // The pool must hold at least 20 arrays after battlePrepare, as a pop from an empty pool
        // would have to allocate and show up in the byte count.
        for (var i = 0; i < 20; i++)
            data.popContactPoint2D();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Equal(4, data.popContactPoint2D().Length);

        var nodes = data.popINode();
        data.pushINode(nodes);
        data.battleClear();
        // The list was pushed back just before, so getting another one proves that battleClear
        // dropped the pool.
        Assert.NotSame(nodes, data.popINode());
    }

    [Fact]
    public void Things_are_copied_from_the_prototype_of_their_class()
    {
        var drop = data.getObject<NSCountConfig>("NSCountConfig")!;
        drop.initialize(new Dictionary<string, object?> { ["count"] = 5 });
        // Had the prototype itself been handed out, the 5 set above would show up here.
        Assert.Equal(0, data.getObject<NSCountConfig>("NSCountConfig")!.count);
        // A known name asked for as the wrong class gives null, while the names below throw.
        Assert.Null(data.getObject<Skill>("NSCountConfig"));
        Assert.Throws<ArgumentException>(() => data.getObject<NSObject>("NoSuchThing"));
        Assert.Throws<ArgumentException>(() => data.getObject<NSObject>("BoolParameters"));
        Assert.Null(DataUtils.getType("NoSuchThing"));
    }

    [Fact]
    public void Contact_handlers_are_found_by_the_type_of_the_other_unit()
    {
        Assert.Equal("beginContactWithHero", data.getBeginContact("Hero"));
        // The name is built once per type and kept, so repeated contacts make no new strings.
        Assert.Same(data.getEndContact("Foe"), data.getEndContact("Foe"));
        var bullet = new Bullet();
        Assert.Equal(typeof(int), DataUtils.getMethod(bullet, data.getBeginContact("Hero"), true)!.GetParameters()[0].ParameterType);
        // Without the flag or arguments, a method that takes a parameter is not found. Passing [5]
        // matches it by its argument.
        Assert.Null(DataUtils.getMethod(bullet, data.getBeginContact("Hero")));
        Assert.NotNull(DataUtils.getMethod(bullet, data.getBeginContact("Hero"), [5]));
    }

    [Fact]
    public void Skill_rules_name_other_skills_by_their_hash()
    {
        var rules = new SkillConfigObject(JsonParse.DeserializeObject("""{"canPause":["Dash","Roar"],"canInterrupt":[]}"""));
        // .NET seeds string hashes anew for each process, so the expected values are computed here
        // and must not be written down as constants.
        Assert.Equal(["Dash".GetHashCode(), "Roar".GetHashCode()], rules.canPause!);
        // An empty list counts as no rule, just like a missing one.
        Assert.Equal((true, false, false), (rules.canPauseExist, rules.canInterruptExist, rules.canPreventByExist));
    }

    private sealed class Bullet
    {
        private void beginContactWithHero(int contact) { }
    }
}
