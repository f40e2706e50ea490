namespace EducationUI;

/// <summary>The button of the first draw event, which the calendar never opens.</summary>
public partial class KFQDSideBtn : EventSideButton
{
    protected override int OpenId => 343;
}
