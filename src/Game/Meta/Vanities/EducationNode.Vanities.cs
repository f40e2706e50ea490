namespace EducationUI;

/// <summary>Tells of a costume that comes while the player looks at his hero.</summary>
public partial class EducationNode
{
    private void startVanity() => Scope.Listen(mainData, it => it.gainVanityEvent += onGainVanity);

    private void onGainVanity(VanityData vanity)
    {
        if (PopupManager.Instance.GetTopWindow() == null && uiNode.eduTab == EduTab.Equipment)
            Tell(LocalizedUtils.Format("获得{0},{1}", vanity.name, vanity.propertyDesc));
    }
}
