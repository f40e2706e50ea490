/*
 * Looks up entry 1 as the plum-twig run and hands it, even when null, to the start routine shared
 * by flower paths.
 */
namespace Game.State;

partial class EducationData
{
    public XMWCData? activeXmwcData => XMWCDataHandler.Instance.dataRoot?.getData(1);

    private void startXMWC() => StartFlowerPath(activeXmwcData);
}
