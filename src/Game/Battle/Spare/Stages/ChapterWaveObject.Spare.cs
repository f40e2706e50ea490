namespace Game.Battle;

partial class ChapterWaveObject
{
    public ChapterDropObject goldDropObj { get; } = new();

    public ChapterDropObject mpDropObj { get; } = new();

    /// <summary>Shares an amount among all foes that will come.</summary>
    public void dropAssign(ChapterDropObject dropObj, int amount)
    {
        var foes = totalCount;
        dropObj.basic = foes == 0 ? 0 : amount / foes;
        dropObj.indexes = foes == 0 ? [] : [.. IntConvert.toNonRepeatedIndexes(foes, amount % foes)];
    }

    /// <summary>The number of the next foe that dies, from 0.</summary>
    public int getDeathIndex() => _deathIndex++;
}
