/*
 * Gives access to the orchid event of configuration entry 1 and starts it.
 */
namespace Game.State;

partial class EducationData
{
    public YLXXData? activeYlxxData => YLXXDataHandler.Instance.dataRoot?.getData(1);

    private void startYLXX() => StartFlowerPath(activeYlxxData);
}
