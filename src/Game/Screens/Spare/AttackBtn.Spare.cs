/*
 * Abandons a running charge by calling the button's own reset.
 */
namespace EducationUI;

partial class AttackBtn
{
    public void cancelCharge() => reset();
}
