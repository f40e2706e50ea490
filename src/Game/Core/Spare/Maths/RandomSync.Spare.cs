/*
 * Offers the CCRANDOM values under second names, forwarding each read.
 */
namespace Game.Core;

partial class RandomSync
{
    public static int WDRANDOM => CCRANDOM;

    public static float WDRANDOM_0_1 => CCRANDOM_0_1;

    public static float WDRANDOM_MINUS1_1 => CCRANDOM_MINUS1_1;
}
