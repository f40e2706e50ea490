namespace EducationUI;

/// <summary>Shows what was in a parcel, also when a late payment brings it.</summary>
public partial class EducationNode
{
    private void startJXHL() => Scope.Listen(mainData, it => it.paidJXHLEvent += given => onClaimReward(given));
}
