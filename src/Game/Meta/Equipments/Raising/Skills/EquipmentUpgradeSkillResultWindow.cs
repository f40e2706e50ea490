using EquipmentUI;

namespace Game.Meta;

/// <summary>Shows one upgraded skill: its level before and after, and the effect of each new level.</summary>
public sealed class EquipmentUpgradeSkillResultWindow(
    IEquipmentSkillInstance skillInstance, int deltaLevel, Action? callback, EquipmentInstance equipInstance)
    : BattleWindow<EquipmentUpgradeSkillResultMainNode, EquipmentUpgradeSkillResultNode>
{
    private bool isClosed;

    /// <summary>Shows a window for each upgraded skill, one after the other in the piece's order.</summary>
    public static void ShowEach(EquipmentInstance piece, Dictionary<IEquipmentSkillInstance, int> gained, Action done)
    {
        var waiting =
            new Queue<IEquipmentSkillInstance>(piece.getISkillList().Where(skill => gained.GetValueOrDefault(skill) > 0));
        ShowNext();

        void ShowNext()
        {
            if (waiting.TryDequeue(out var skill))
                PopupManager.Instance.ShowWindow(new EquipmentUpgradeSkillResultWindow(skill, gained[skill], ShowNext, piece));
            else
                done();
        }
    }

    public override void CloseBtnEvent()
    {
        if (isClosed)
            return;

        isClosed = true;
        base.CloseBtnEvent();
        callback?.Invoke();
    }

    protected override void OnInit()
    {
        BackgroundAlpha = 0.97f; // hides the result of a new star, which may be open behind it
        base.OnInit();
        var before = skillInstance.level - deltaLevel;
        viewNode.btn.Clicked.Add(CloseBtnEvent);
        viewNode.skillIconNode.reload(skillInstance);
        viewNode.skillIconNode.hideLevelLabel.SelectedIndex = 1;
        viewNode.equipNode.reload(equipInstance);
        viewNode.equipType.SelectedPage = equipInstance.config.isWeapon ? "weapon" : "equip";
        viewNode.nameLabel.Text =
            skillInstance.name is { Length: > 0 } name ? LocalizedUtils.StringForKey(name) : equipInstance.name;
        viewNode.preLevelLabel.Text = LocalizedUtils.Format("等级{0}", before);
        viewNode.postLevelLabel.Text = LocalizedUtils.Format("等级{0}", skillInstance.level);

        var descList = skillInstance.upgradeDescObjs is { Count: > 0 } steps
            ? Enumerable.Range(before + 1, deltaLevel)
                .Select(level => SkillSheet.StepText(level, steps[Math.Clamp(level - 2, 0, steps.Count - 1)]))
            : [];
        viewNode.list.Fill(descList, static (EquipmentUpgradeSkillInfoCellNode row, string desc) => row.Text = desc);
        viewNode.list.ResizeToFit();
    }
}
