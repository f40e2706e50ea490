/*
 * Gives access to the clearance sale's data through its handler; may be null.
 */
namespace Game.State;

partial class EducationData
{
    public WYHDData? wyhdData => WYHDDataHandler.Instance.dataRoot;
}
