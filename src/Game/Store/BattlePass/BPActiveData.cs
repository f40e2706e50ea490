namespace Game.Store;

/// <summary>The level of a pass by its points. Each level uses up the points that it needs; the rest counts towards the next.</summary>
public class BPActiveData : PassLevelData
{
    protected override float ShareOfLevel => (float)count / needCount;

    public void addCount(int cnt) => SetTotal(totalCount + cnt);

    protected override (int Level, int Count) Reached(int total)
    {
        var reached = 0;
        while (reached < maxLevel && total >= getNeedCountByLevel(reached))
            total -= getNeedCountByLevel(reached++);
        return (reached, total);
    }
}
