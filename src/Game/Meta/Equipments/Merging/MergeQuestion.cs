namespace Game.Meta;

/// <summary>Asks before a recipe takes its materials.</summary>
public static class MergeQuestion
{
    /// <summary>The colour of a count that is too small.</summary>
    public const string Short = "#ff0000";

    public static void Ask(EquipMergeData recipe, Action merge)
    {
        var question = recipe.config.supportMultiple
            ? LocalizedUtils.Format(
                "确实要消耗所选材料以合成{0}次{1}吗？\n[size=55][color=#ff7700]（所选的材料将永久消失） [/color][/size]", recipe.Times, recipe.name)
            : LocalizedUtils.Format("确实要消耗所选材料以合成{0}吗？\n[size=55][color=#ff7700]（所选的材料将永久消失） [/color][/size]", recipe.name);
        PopupManager.Instance.ShowWindow(
            new SimpleAlertWindow(LocalizedUtils.StringForKey("提示"), question, SimpleAlertWindowType.ConfirmBtn, merge));
    }
}
