namespace EducationUI;

/// <summary>Leads from the right column to the race.</summary>
public partial class RaceHDRankBtn : EventSideButton
{
    protected override int OpenId => 325;

    protected override string redPointKey => RedPointKey.RaceHDRankSideBtn;

    protected override DateTimeFormatter TimeFormat => DateTimeFormatter.Default1Unit;
}
