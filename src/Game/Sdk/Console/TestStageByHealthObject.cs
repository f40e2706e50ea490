namespace Game.Sdk;

/// <summary>The kinds of foe whose basic health is at least <paramref name="min"/> and below <paramref name="max"/>.</summary>
public sealed class TestStageByHealthObject(int min, int max)
{
    public List<TestStageFoeByHealthObject> objs { get; } = [];

    public bool checkFoe(FoeConfig config)
    {
        var basic = config.basic;
        if (basic.health < min || basic.health >= max)
            return false;

        var kind = objs.Find(known => (known.config.basic.character, known.config.basic.category) == (basic.character, basic.category));
        if (kind == null)
            objs.Add(kind = new TestStageFoeByHealthObject(config));
        kind.checkHealth(basic.health);
        return true;
    }
}

/// <summary>A kind of foe with the healths of its variants.</summary>
public sealed record TestStageFoeByHealthObject(FoeConfig config)
{
    public List<double> healths { get; } = [];

    public void checkHealth(double health)
    {
        if (!healths.Contains(health))
            healths.Add(health);
    }
}
