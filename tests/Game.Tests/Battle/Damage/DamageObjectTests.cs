using Engine.Collision;

namespace Game.Tests.Battle;

public sealed class DamageObjectTests : BattleTest, DamageObjectDelegate
{
    private readonly DamageObject area = new();
    private readonly List<Unit> hits = [];
    private readonly Fighter victim;
    private bool refuses;

    public DamageObjectTests()
    {
        SetUpField();
        Fighter.Have();
        victim = Enter<Fighter>();
        area.listener = this;
        area.unit = Enter<Fighter>(UnitGroup.Hero);
    }

    /// <summary>"+" and "-" begin and end a touch, a number lets that many tenths of a second pass.</summary>
    [Theory]
    [InlineData(DamageType.Once, "+ + - + 30 -", "100100")]
    [InlineData(DamageType.Multiple, "+ + - + - - +", "1000001")]
    [InlineData(DamageType.MultipleOnce, "+ - + 30 -", "10000")]
    [InlineData(DamageType.MultipleTimes, "+ 1 5 5 + 5 - 5 - 20", "0101000100")]
    [InlineData(DamageType.MultipleTimes, "+ 1 - 5 + 1 5", "0100001")] // back too soon, it waits for the rest of the interval
    [InlineData(DamageType.MultipleTimes, "+ 25", "01")] // a long frame hits once
    [InlineData(DamageType.None, "+ 10 -", "000")]
    public void It_hits_as_often_as_its_kind_says(DamageType type, string script, string expected)
    {
        area.damageType = type;
        var seen = "";
        foreach (var step in script.Split(' '))
        {
            hits.Clear();
            Do(step);
            seen += hits.Count;
        }

        Assert.Equal(expected, seen);
    }

    [Fact]
    public void A_refused_touch_is_forgotten()
    {
        area.damageType = DamageType.MultipleOnce;
        refuses = true;
        Do("+");
        Assert.Equal(0, area.damageUnits.Count);
        refuses = false;
        Do("+");
        Assert.Single(hits);
    }

    [Fact]
    public void It_passes_through_without_opening_the_walls()
    {
        var arrow = Enter<Fighter>(UnitGroup.Hero);
        arrow.updateFixturesSensor(false);
        var wall = victim.landNode!.go.Get<CapsuleCollider>()!;
        area.ignorePresolveContact = true;
        area.presolveContact(new Contact2D(arrow, new Contact(arrow.colliderTable.Keys.First(), wall, false, 0, default, default)));
        Assert.Equal((true, false), (arrow.colliderTable.Keys.First().IsTrigger, wall.IsTrigger));
    }

    [Fact]
    public void Who_is_gone_is_not_hit()
    {
        area.damageType = DamageType.MultipleTimes;
        Do("+");
        victim.deleteDirty();
        Do("30");
        Assert.Equal((0, 0), (hits.Count, area.damageUnits.Count));
    }

    public bool canUpdateDamage() => true;

    public bool checkContact(Contact2D contact) => !refuses;

    public bool checkContactUnit(Unit unit) => true;

    void DamageObjectDelegate.beginContactByOnce(Contact2D contact) { }

    void DamageObjectDelegate.addDamageUnit(DamageUnitObject parameters) { }

    void DamageObjectDelegate.removeDamageUnit(DamageUnitObject parameters) { }

    void DamageObjectDelegate.triggerTargetDamageByParameters(Unit unit, DamageUnitObject parameters) => hits.Add(unit);

    void DamageObjectDelegate.triggerTargetDamageByContact(Unit unit, Contact2D contact) => hits.Add(unit);

    void DamageObjectDelegate.updateMultipleTimes(float dt) { }

    private void Do(string step)
    {
        var own = area.unit!.colliderTable.Keys.First();
        var touch = new Contact2D(area.unit, new Contact(own, victim.colliderTable.Keys.First(), true, 0, default, default));
        switch (step)
        {
            case "+":
                area.beginContact(touch);
                break;
            case "-":
                area.endContact(touch);
                break;
            default:
                area.update(int.Parse(step) / 10f);
                break;
        }
    }
}
