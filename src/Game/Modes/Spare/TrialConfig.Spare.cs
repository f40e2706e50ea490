/*
 * Finds the health rate of a stage by passing healthRateByStageList to AtStage.
 */
namespace Game.Modes;

partial class TrialConfig
{
    public double getTrialHealthRateByStage(int stage) => AtStage(healthRateByStageList, stage);
}
