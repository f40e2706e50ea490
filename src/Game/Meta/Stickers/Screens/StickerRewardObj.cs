using CommonUI;

namespace Game.Meta;

/// <summary>A cell for what complete sets give: a reward, or a bonus to a property.</summary>
public sealed record StickerRewardObj(SimpleRewardConfig? reward, string property = "", double rate = 0)
{
    /// <summary>Fills the list with the rewards and bonuses of all these sets together.</summary>
    public static void Show(UIList list, List<StickerSetData> sets)
    {
        SimpleRewardListConfig rewards = [.. sets.SelectMany(static set => set.config.reward.deepCopy())];
        rewards.merge();
        StickerRewardObj[] bonuses =
        [
            new(null, BattleProperty.Attack, sets.Sum(static set => set.config.attackRate)),
            new(null, BattleProperty.Health, sets.Sum(static set => set.config.healthRate)),
        ];
        List<StickerRewardObj> rows =
            [.. rewards.Select(static one => new StickerRewardObj(one)), .. bonuses.Where(static bonus => bonus.rate != 0)];
        list.Fill(rows, static (ItemNode cell, StickerRewardObj row) =>
        {
            if (row.reward != null)
                cell.reload(row.reward);
            else
                cell.reload(row.property, row.rate);
            cell.hideName.SelectedIndex = 1;
        });
    }
}
