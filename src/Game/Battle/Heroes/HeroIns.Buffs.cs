using Game.Battle.Skills;

namespace Game.Battle.Heroes;

/// <summary>The bonuses that he has chosen in this run. Each works once, however often it is chosen.</summary>
public partial class HeroIns
{
    private readonly Dictionary<int, BuffIns> buffs = [];

    /// <summary>In the order in which he got them.</summary>
    public List<BuffIns> buffList { get; } = [];

    public BuffIns? getBuffIns(int id) => buffs.GetValueOrDefault(id);

    public BuffIns addBuff(BuffData data)
    {
        if (getBuffIns(data.config.id) is { } known)
            return known;

        var buff = new BuffIns();
        buffs[data.config.id] = buff;
        buffList.Add(buff);
        buff.startWithUnit(Owner, data);
        return buff;
    }

    public BuffIns? removeBuff(BuffData data)
    {
        if (!buffs.Remove(data.config.id, out var buff))
            return null;

        buffList.Remove(buff);
        buff.stop();
        return buff;
    }

    public void clearBuff()
    {
        foreach (var buff in buffList)
            buff.stop();
        buffList.Clear();
        buffs.Clear();
    }
}
