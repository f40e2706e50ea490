namespace Game.Events;

/// <summary>The level of a stage pass: the number of its thresholds that the best stage has met.</summary>
public sealed class WYBZActiveData : PassLevelData
{
    protected override float ShareOfLevel
    {
        get
        {
            var from = level == 0 ? 0 : getNeedCountByLevel(level - 1);
            return (float)(count - from) / (needCount - from);
        }
    }

    public void setCount(int cnt) => SetTotal(cnt);

    protected override (int Level, int Count) Reached(int total) => (config.list.TakeWhile(need => total >= need).Count(), total);
}
