using EquipmentSkillUI;

namespace Game.UI;

/// <summary>Announces a weapon's new skill, which flies to its place among the others.</summary>
public sealed class SkillInsUnlockAnime(EquipmentSkillIns skillIns) : GuideAnime
{
    public override void start()
    {
        if (!educationNode.inBattleScene || EquipSkillAnimeLabel.CreateInstance() is not { } label)
        {
            Open(); // he is on a tab, and must not find the lock still there
            animeComplete();
            return;
        }

        PutOver(label);
        label.Position = NoticeAnime.Place;
        var info = label.infoNode;
        info.descLabel1.Text = LocalizedUtils.Format(
            "{0}熟练度达Lv.{1}", skillIns.equipmentIns.instance.weapon?.config.localizedName, skillIns.config.unlockLevel);
        info.skillNameLabel.Text = skillIns.instance.name;
        info.skillNode.skillNode.reload(skillIns.instance);
        if (Cell is { } cell)
        {
            var target = cell.ConvertTo(cell.Size / 2, info);
            info.ani.SetValue("targetPos", target.X, target.Y);
            info.ani.SetHook("targetPos", () =>
            {
                Open();
                AutoAttackUnlockAnime.Flash(cell, "eft_ui_2");
            });
        }

        label.playAni.Play(() =>
        {
            animeComplete();
            UIChild.removeFromParent(label);
        });
    }

    /// <summary>The skill's cell on the main screen.</summary>
    private BattleEquipmentSkillCellNode? Cell =>
        educationNode.battleUINode.equipmentSkillNode.skillList.GetItem(skillIns.instance.order - 1) as BattleEquipmentSkillCellNode;

    private void Open()
    {
        if (Cell is { } cell && cell.skillIns == skillIns) // he may have changed weapons meanwhile
            cell.isLocked.SelectedIndex = 0;
    }
}
