/*
 * Tests the shared helper that lends out pooled lists and arrays, makes objects from class names
 * and finds contact handlers by reflection. All tests work on the one DataUtils.Instance, so
 * whatever a test leaves in a pool can still be there for another. The reflection tests also sweep
 * over all skill, state and unit classes, and so cover classes added later.
 */
using System.Collections;
using System.Reflection;

namespace Game.Tests.Core;

public sealed class DataUtilsTests : GameTest
{
    private readonly DataUtils data;

    public DataUtilsTests()
    {
        data = DataUtils.Instance;
    }

    [Fact]
    public void Lists_and_arrays_come_back_empty_unless_asked_otherwise()
    {
        var skills = data.popSkill();
        skills.Add(new Skill());
        // With recycle off the list goes back with its contents, so the next pop returns the same
        // list still holding one skill. The plain push further down empties it.
        data.pushSkill(skills, recycle: false);
        Assert.Same(skills, data.popSkill());
        Assert.Equal(1, skills.Count);
        data.pushSkill(skills);
        Assert.Empty(data.popSkill());

        var verts = data.popSkeletonVerts();
        verts[3] = 5;
        data.pushSkeletonVerts(verts);
        Assert.Same(verts, data.popSkeletonVerts());
        // The 5 written at place 3 is gone: an array is zeroed on its way through the pool, not
        // replaced.
        Assert.Equal(new float[8], verts);
    }

    [Fact]
    public void A_battle_begins_with_full_pools_and_leaves_none()
    {
        data.battlePrepare();
        Assert.Equal(0, Living.BytesAskedBy(() =>
        {
            // None of the 20 arrays is given back, so the pool must hold at least that many in
            // advance; a single one made on demand would show up as bytes.
            for (var i = 0; i < 20; i++)
                data.popContactPoint2D();
        }));
        Assert.Equal(4, data.popContactPoint2D().Length);

        var nodes = data.popINode();
        data.pushINode(nodes);
        data.ClearPools();
        Assert.NotSame(nodes, data.popINode());
    }

    [Fact]
    public void Things_are_made_by_the_name_of_their_class()
    {
        var drop = data.getObject<NSCountConfig>("NSCountConfig")!;
        drop.initialize(new Dictionary<string, object?> { ["count"] = 5 });
        // Each call makes a new object, so the count of 5 set on the first does not show in the
        // second.
        Assert.Equal(0, data.getObject<NSCountConfig>("NSCountConfig")!.count);
        // A class of the wrong kind gives null, while an unknown name throws.
        Assert.Null(data.getObject<Skill>("NSCountConfig"));
        Assert.Throws<ArgumentException>(() => data.getObject<NSObject>("NoSuchThing"));
        Assert.Throws<ArgumentException>(() => data.getObject<NSObject>("BoolParameters"));
        Assert.Null(DataUtils.getType("NoSuchThing"));
    }

    [Fact]
    public void Two_skills_states_or_units_of_one_class_share_no_list()
    {
        // Reflection does not return the private fields of a base class, so the loop below walks
        // up the bases and asks each for only the fields it declares.
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        Type[] bases = [typeof(Skill), typeof(Game.Battle.State), typeof(Unit)];
        // Only classes that can be made by name without arguments are of use here: concrete, not
        // nested, not generic and with an empty constructor.
        var classes = typeof(Skill).Assembly.GetTypes().Where(type => type is { IsAbstract: false, IsNested: false, IsGenericType: false }
            && bases.Any(type.IsAssignableTo) && type.GetConstructor([]) != null);

        Assert.All(classes, made =>
        {
            var (one, other) = (data.getObject<NSObject>(made.Name), data.getObject<NSObject>(made.Name));
            for (var type = made; type != null; type = type.BaseType)
            {
                // Null fields drop out because they match no type, and arrays are left out of the
                // comparison.
                foreach (var field in type.GetFields(own).Where(field => field.GetValue(one) is ICollection and not Array))
                    Assert.False(ReferenceEquals(field.GetValue(one), field.GetValue(other)), $"{type.Name}.{field.Name} is shared");
            }
        });
    }

    [Fact]
    public void Contact_handlers_are_found_by_the_type_of_the_other_unit()
    {
        Assert.Equal("beginContactWithHero", data.getBeginContact("Hero"));
        // The handler name is built once for each type and then reused, so repeated contacts make
        // no new strings.
        Assert.Same(data.getEndContact("Foe"), data.getEndContact("Foe"));
        var bullet = new Bullet();
        Assert.Equal(typeof(int), DataUtils.getMethod(bullet, data.getBeginContact("Hero"), true)!.GetParameters()[0].ParameterType);
        // A lookup without arguments does not find the handler, since it takes an int. The flag
        // above and the argument 5 below both lead to it.
        Assert.Null(DataUtils.getMethod(bullet, data.getBeginContact("Hero")));
        Assert.NotNull(DataUtils.getMethod(bullet, data.getBeginContact("Hero"), [5]));
    }

    [Fact]
    public void Skill_rules_name_other_skills_by_their_hash()
    {
        var rules = new SkillConfigObject(JsonParse.DeserializeObject("""{"canPause":["Dash","Roar"],"canInterrupt":[]}"""));
        // .NET seeds string hashes anew for each process, so the expected values must be computed
        // here and cannot be written as numbers.
        Assert.Equal(["Dash".GetHashCode(), "Roar".GetHashCode()], rules.canPause!);
        Assert.Equal((true, false, false), (rules.canPauseExist, rules.canInterruptExist, rules.canPreventByExist));
    }

    private sealed class Bullet
    {
        private void beginContactWithHero(int contact) { }
    }
}
