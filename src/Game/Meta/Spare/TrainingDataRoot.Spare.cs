/*
 * Counts the trainings still needed: 10 required, 7 done, leaves 3.
 */
namespace Game.Meta;

partial class TrainingDataRoot
{
    public int remainLevelForBook => nextTrainCount - currTrainCount;
}
