namespace Game.Battle;

/// <summary>Blows of the ruler, whose number is drawn.</summary>
public sealed class Foe5Attack5Config : Foe5Attack4Config
{
    public List<int> counts { get; private set; } = [];

    protected override int MostStrikes => Math.Max(counts.Max(), 1);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        counts = parameters.intListValue("counts");
        if (counts.Count == 0)
            counts = [count];
    }
}
