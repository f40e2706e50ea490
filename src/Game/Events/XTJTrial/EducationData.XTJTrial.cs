/*
 * Looks up entry 1 as the trial's run; null while there is no data root.
 */
namespace Game.State;

partial class EducationData
{
    public XTJTrialData? activeXtjTrialData => XTJTrialDataHandler.Instance.dataRoot?.getData(1);
}
