namespace EducationUI;

/// <summary>Tells the player about a new costume while he is on the equipment page.</summary>
public partial class EducationNode
{
    private void startVanity() => Scope.Listen(mainData, it => it.gainVanityEvent += onGainVanity);

    private void onGainVanity(VanityData vanity)
    {
        if (PopupManager.Instance.GetTopWindow() == null && uiNode.eduTab == EduTab.Equipment)
            Toast.Show("获得{0},{1}", vanity.name, vanity.propertyDesc);
    }
}
