namespace EquipmentUI;

/// <summary>Names the next tenth level below the visible part of the list.</summary>
public partial class WeaponLevelTipNode
{
    private const string Arrow = "<img src='ui://EducationUI/equipmentSkill90001' height=56 width=56 />";

    private EquipmentSkillConfig? curTipSkill;

    /// <param name="skill">What that level gives; null hides the node.</param>
    public void Show(EquipmentSkillConfig? skill)
    {
        if (skill == curTipSkill)
            return;

        var wasShown = curTipSkill != null;
        curTipSkill = skill;
        status.SelectedPage = skill == null ? "hide" : "show";
        if (wasShown && skill != null)
            changeAni.Play();
        else
            Write();
    }

    protected override void OnCreated() => changeAni.SetHook("textChange", Write);

    private void Write()
    {
        if (curTipSkill is { } skill)
            title.Text = $"{LocalizedUtils.Format("Lv.{0}奖励:", skill.unlockLevel)}  {Arrow}  {skill.localizedDesc}";
    }
}
