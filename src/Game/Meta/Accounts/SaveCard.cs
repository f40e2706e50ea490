/*
 * Copies the values of one AccountSwitchObject into child components that are looked up by name,
 * then fills the equipment list, where each cell hands its piece to its own icon node. The two
 * sealed cards share all of this, so a child name used in reload must exist in both layouts.
 */
namespace AccountSwitchUI;

/// <summary>Shows what identifies a saved game: the player's name, his progress, gems and best equipment.</summary>
public abstract class SaveCard : UIComponent
{
    private const int Pieces = 6;

    public void reload(AccountSwitchObject obj)
    {
        Write("titleLabel", obj.title);
        Write("timeLabel", LocalizedUtils.Format("上一次登录时间:{0}", DataTimeConvert.timestampDefaultForamt(obj.lastLoginTime)));
        Write("chapterLabel", LocalizedUtils.Format("最高关卡进度:{0}", obj.chapterDataRoot.currentChapterData?.maxStage ?? 0));
        // A save without a gem entry shows 0. The cast drops any fraction instead of rounding it.
        var gems = (long)(obj.resourceDataRoot.getData(Resource.Gem)?.count ?? 0);
        Write("resLabel", LocalizedUtils.Format("拥有宝石<img src='ui://CommonUI/GemIcon' width=60 height=60 />:{0}", gems));
        var hero = GetChild<AccountSwitchHeroNode>("heroNode")!;
        hero.userNameLabel.Text = Markup.Escape(obj.playerData.showName);
        hero.avatarNode.reloadAvatar(obj.playerData.curAvatar);

        // The order of Equipment decides which pieces appear: the seventh and later ones are left
        // out, and a shorter list gives fewer cells.
        GetChild<UIList>("equipmentList")!
            .Fill(obj.Equipment.Take(Pieces), (AccountSwitchWeaponIconNode cell, EquipmentInstance piece) => cell.reload(piece));
    }

    private void Write(string label, string text) => GetChild(label)!.Text = text;
}

public sealed partial class AccountSwitchCellNode : SaveCard;

public sealed partial class AccountSwitchResultCellNode : SaveCard;

public sealed partial class AccountSwitchWeaponIconNode
{
    public void reload(EquipmentInstance instance) => iconNode.reload(instance);
}
