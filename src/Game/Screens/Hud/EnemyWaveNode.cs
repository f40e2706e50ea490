namespace EducationUI;

/// <summary>The number of remaining foes in the stage.</summary>
public partial class EnemyWaveNode
{
    public int foeCount { get; private set; }

    public void reload(int count)
    {
        foeCount = count;
        Text = $"x{count}";
    }

    /// <summary>Moves to the hero's place on the road.</summary>
    public void MoveTo(BattleProgressBar road) => X = road.iconNode.ConvertTo(road.iconNode.Size / 2, Parent!).X;

    public void addFoe(int count) => reload(foeCount + count);

    /// <param name="statCount">False for foes that don't count.</param>
    public void killFoe(bool statCount)
    {
        if (statCount)
            reload(foeCount - 1);
    }
}
